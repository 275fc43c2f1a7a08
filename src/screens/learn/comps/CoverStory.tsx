/*
 * Draws a centred heading, a statement with markup and, unless it is hidden, a cover picture
 * below. The caller supplies the texts and the picture, and the theme's GUTTER sets the spacing
 * and the picture's width.
 */
import { View } from 'react-native';
import { MarkupText } from '../../../components/older/widgets/MarkupText';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { withContentContainer } from '../../../components/withContentContainer';
import type { PictureRecord } from '../../../img/picture';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { Heading } from './texts';

type Props = {
  heading: string;
  /** With bold words. */
  statement: string;
  image: PictureRecord;
  /**
   * Leaves out the gap above the picture as well, so no empty space remains at the end.
   */
  hideCoverImage?: boolean;
};

export const CoverStory = withContentContainer(({ heading, statement, image, hideCoverImage = false }: Props) => {
  // TEXT gives the bold words the normal text colour, which sets them off from the rest of the
  // statement, rendered as light. The picture's width is 20.5 gutters, or 328 when GUTTER is 16.
  const { LAYOUT, TEXT } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={{ alignItems: 'center', paddingHorizontal: GUTTER }}>
      <Heading size="xlarge" lineHeight={1.875 * GUTTER}>
        {heading}
      </Heading>
      <Separator heightX={0.5} />
      <View style={{ paddingHorizontal: GUTTER / 2 }}>
        <MarkupText
          html={statement}
          renderAs="light"
          lineHeight={1.25 * GUTTER}
          align="center"
          boldTagProps={{ color: TEXT.COLORS.normal }}
        />
      </View>
      {!hideCoverImage && (
        <>
          <Separator heightX={1.5} />
          <RemoteImage {...image} {...getScaledImageByWidth(image, 20.5 * GUTTER)} alt="" />
        </>
      )}
    </View>
  );
});

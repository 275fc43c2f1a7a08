/*
 * Presents the curriculum with the school standards of the parent's country, an animation for the
 * grade and a row of credits. The standards' names are used twice: as words in the heading and as
 * keys into CREDITS for the logos.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '../../../components/Separator';
import { withContentContainer } from '../../../components/withContentContainer';
import { useParentsCountryCode } from '../../../hooks/useParentsCountryCode';
import { ACCREDITATION_LOGO_IMG, CBSE_LOGO_IMG, COMMON_CORE_LOGO_IMG, ICSE_LOGO_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { type CreditRow, standardsOf } from '../credits';
import { Credit } from './Credit';
import { CurriculumLottieCard } from './CurriculumLottieCard';
import { Heading } from './texts';

/**
 * Keys must equal the names that standardsOf returns, letter for letter. They are also printed
 * before "standards", which is why one key reads "Common Core state" while its message is shorter.
 */
const CREDITS: Record<string, CreditRow> = {
  STEM: { id: 'stem', image: ACCREDITATION_LOGO_IMG, imageHeightX: 2.5, message: 'Stem certified' },
  CBSE: { id: 'cbse', image: CBSE_LOGO_IMG, imageHeightX: 2.5, message: 'CBSE compliant' },
  ICSE: { id: 'icse', image: ICSE_LOGO_IMG, imageHeightX: 2.5, message: 'ICSE compliant' },
  'Common Core state': {
    id: 'common_core',
    image: COMMON_CORE_LOGO_IMG,
    imageHeightX: 2.125,
    message: 'Common Core compliant',
  },
};

type Props = { grade: number; isInViewport: boolean };

/** The curriculum, and the school standards that it keeps to. */
export const CurriculumOverview = withContentContainer(({ grade, isInViewport }: Props) => {
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  const standards = standardsOf(useParentsCountryCode());
  // A name without a row here adds nothing to the logos, though the heading still prints it. STEM
  // comes last and has a row, so the list is never empty and the division below never meets zero.
  const credits = [...standards, 'STEM'].flatMap((name) => CREDITS[name] ?? []);
  // Equal shares of one line: with 375, a GUTTER of 16 and three credits, (375 - 48) / 3 = 109.
  const width = (CONTAINER_WIDTH - 3 * GUTTER) / credits.length;
  return (
    <View style={[styles.column, { paddingHorizontal: GUTTER }]}>
      <Heading>
        {`Tovalen's award-winning curriculum is highly visual and logical, and completely compliant with ${standards.join(' and ')} standards.`}
      </Heading>
      <Separator heightX={1.5} />
      <CurriculumLottieCard grade={grade} isInViewport={isInViewport} />
      <Separator heightX={2} />
      <View style={[styles.row, { paddingHorizontal: GUTTER / 2 }]}>
        {credits.map((credit) => (
          <View key={credit.id} style={[styles.column, { width }]}>
            <Credit {...credit} imageWrapperHeightX={2.5} />
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});

/*
 * Shows the story behind one credit in a bottom sheet. The route carries the credit's id,
 * `PROOF_POINTS_MAP` gives the entry, and each part the entry has becomes a title, a paragraph or
 * the grid of countries.
 */
import { StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { Text } from '../../../components/older/Text';
import { SVGImage } from '../../../components/SVGImage';
import type { PROOF_POINTS_BOTTOM_SHEET } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { Place } from '../drawings';
import { PROOF_POINTS_MAP } from '../proofPoints';
import { Paragraph, ReadingSheet, Subtitle, Title } from './ReadingSheet';

function Content({ route, closeBottomSheet }: BottomSheetProps<typeof PROOF_POINTS_BOTTOM_SHEET>) {
  // A route without an id looks up the empty string, which is no key of the map, and so ends like
  // an unknown id.
  const proof = PROOF_POINTS_MAP[route.params?.proofPointsId ?? ''];
  // Credits without a story end here with an empty sheet. The early return is allowed because no
  // hook is called in this component; the theme is read in `Countries`.
  if (!proof) return null;
  const { image, heading, statement, subheading, description, countries } = proof;
  return (
    <ReadingSheet image={image} closeBottomSheet={closeBottomSheet}>
      {heading && <Title>{heading}</Title>}
      {statement && <Paragraph>{statement}</Paragraph>}
      {subheading && <Subtitle>{subheading}</Subtitle>}
      {description && <Paragraph>{description}</Paragraph>}
      {countries && <Countries countries={countries} />}
    </ReadingSheet>
  );
}

/** Two in a line. */
function Countries({ countries }: { countries: readonly string[] }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={[styles.grid, { marginTop: 0.75 * GUTTER, paddingHorizontal: GUTTER / 4 }]}>
      {countries.map((country) => (
        <View key={country} style={[styles.cell, { gap: GUTTER / 2, paddingVertical: GUTTER / 4 }]}>
          <SVGImage SVGComponent={Place} width={GUTTER / 2} fill={COLORS.HEART} />
          <Text size="small" weight="medium" lineHeight={1.25 * GUTTER}>
            {country}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Two cells of 50% fill a line exactly. A gap or margin between them would push the second to the
 * next line, which is why the spacing is padding inside the cells.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { flexDirection: 'row', alignItems: 'center', width: '50%' },
});

export const ProofPoints = withBottomSheet(Content, { contentScrollable: true });

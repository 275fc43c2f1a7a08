/*
 * Draws one card of the maths carousel: a numbered circle on a horizontal line, then heading and
 * description. Each line starts under its own circle and runs on into the next card, so the cards
 * read as one chain. The practical maths card also gets a button that opens the electives screen,
 * provided the active student has an enrolment id.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../../components/older/Text';
import { Separator } from '../../../../components/Separator';
import { TextButton } from '../../../../components/TextButton';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { useActiveStudent } from '../../../../hooks/useActiveStudent';
import { ALL_ELECTIVES_SCREEN } from '../../../../routes';
import { useTheme } from '../../../../theme/useTheme';
import type { Offering } from './table';

type Props = { offering: Offering; index: number; width: number };

export function OfferingCard({ offering, index, width }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  const { intel_enrollment_id: enrolmentId } = useActiveStudent();
  const circle = 3 * GUTTER;
  // Begins one gutter in and is as wide as the whole card, so it ends exactly where the next
  // card's circle begins. It runs at the circle's middle: with a gutter of 16 it covers 23 to 25,
  // and the circle, 48 high, has its centre at 24. Being rendered before the circle, it is hidden
  // behind it.
  const line = {
    top: 1.5 * GUTTER - 1,
    left: GUTTER,
    width,
    height: GUTTER / 8,
    backgroundColor: offering.lineColor,
  };
  return (
    <View style={{ width, paddingLeft: GUTTER, paddingRight: 2.5 * GUTTER }}>
      <View style={[styles.line, line]} />
      <View
        style={[
          styles.circle,
          { width: circle, height: circle, borderRadius: circle / 2, backgroundColor: CLRS.WHITE },
        ]}
      >
        <Text size="xxlarge" weight="bold" lineHeight={2.5 * GUTTER} color={offering.indexColor}>
          {index + 1}
        </Text>
      </View>
      <Separator heightX={1} />
      <Text size="medium" weight="bold" lineHeight={1.5 * GUTTER} role="heading">
        {offering.heading}
      </Text>
      <Separator heightX={0.25} />
      <Text lineHeight={1.25 * GUTTER}>{offering.description}</Text>
      {offering.id === 'practical-math' && enrolmentId && (
        <>
          <Separator heightX={0.5} />
          <TextButton label="Explore more" onPress={() => open(ALL_ELECTIVES_SCREEN)} />
          <Separator heightX={2} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute' },
  circle: { alignItems: 'center', justifyContent: 'center' },
});

/*
 * Draws the pricing section for one grade: a recommendation sentence, buttons for the weekly
 * frequency, one plan card that folds, and a row of fixed promises. The choice kept at the top is
 * an index into pricing; from it come the option, its last plan for the card, and the frequency of
 * its first plan for the wording. Plan and frequency go down together through the card to its
 * rows, which getOfferingList works out. Whether the card is open is the card's own state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { BaseDropdown } from '../../../components/dropdown/BaseDropdown';
import { Tick } from '../../../components/marks';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { SVGImage } from '../../../components/SVGImage';
import { withContentContainer } from '../../../components/withContentContainer';
import { gradeLabel } from '../../../constants/grades';
import { LEARN_PRICING_PLAN_IMG, LEARN_PRICING_REFUND_IMG, LEARN_PRICING_SUPPORT_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../utils/sizes';
import { counted } from '../../../utils/words';
import { Heading, Lead } from '../comps/texts';
import { Down } from '../drawings';
import { getOfferingList, type PricingOption, type PricingPlan } from './planOfferings';

/**
 * Matched to pricing by position: pressing the second label chooses pricing[1]. The order here
 * must be the order in which the options arrive, because the labels are not derived from the
 * plans.
 */
const FREQUENCIES = ['2-classes/week', '3-classes/week'];

type Props = { grade: number; pricing: readonly PricingOption[] };

/** How often and for how long; no prices. Each option has a plan. */
export const PricingOverview = withContentContainer(({ grade, pricing }: Props) => {
  const { GUTTER } = useTheme().LAYOUT;
  // An index and not the option itself, so that the plans are read from the current prop after
  // pricing changes. If chosen is 1 and pricing shrinks to one entry, index falls back to 0 while
  // chosen stays 1; should a second entry return, it is selected again.
  const [chosen, setChosen] = useState(0);
  // A new answer may no longer have the frequency that was chosen.
  const index = pricing[chosen] ? chosen : 0;
  const option = pricing[index];
  // An empty pricing leaves option undefined; the empty array then makes first undefined too,
  // where destructuring undefined would throw.
  const [first] = option?.plans ?? [];
  const last = option?.plans.at(-1);
  // Stands after the hooks, since React needs the same hooks in the same order on each render.
  if (!option || !first || !last) return null;
  // The default covers an undefined frequency, not null. This number also goes into the card with
  // the last plan, so the plans of one option are taken to share a frequency.
  const { class_frequency_per_week: frequency = 0 } = first;
  return (
    <View style={{ paddingHorizontal: GUTTER }}>
      <Heading>Simple, transparent pricing</Heading>
      <Separator heightX={0.5} />
      <Lead>
        {`For ${gradeLabel(grade)}, we recommend ${counted(frequency, 'class', 'classes')} per week. Each class is a ${option.class_duration ?? ''}-min live online class with a dedicated teacher.`}
      </Lead>
      {pricing.length > 1 && (
        <View style={[styles.row, styles.centred, { gap: GUTTER, marginTop: 1.5 * GUTTER }]}>
          {FREQUENCIES.map((label, at) => (
            <Button
              key={label}
              size="small"
              renderAs="secondary"
              label={label}
              paddingHorizontalOverride={GUTTER / 2}
              style={[styles.rest, { maxWidth: 10.5 * GUTTER }]}
              disabled={at === index}
              aria-selected={at === index}
              onPress={() => setChosen(at)}
            />
          ))}
        </View>
      )}
      <Separator heightX={1.5} />
      <Plan plan={last} classFrequencyPerWeek={frequency} />
      <Separator heightX={2} />
      <Statements />
    </View>
  );
});

type PlanProps = { plan: PricingPlan; classFrequencyPerWeek: number };

/**
 * Stays open or closed when another frequency is chosen: it keeps its place in the tree and has no
 * key, so React gives the new plan to the same instance.
 */
function Plan({ plan, classFrequencyPerWeek }: PlanProps) {
  const { LAYOUT, CLRS, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const [isOpen, setOpen] = useState(true);
  return (
    <View style={[styles.card, { borderColor: CLRS.GREY_2, borderRadius: GUTTER }]}>
      <View style={[styles.row, { padding: GUTTER, gap: GUTTER }]}>
        <Text size="medium" weight="bold" style={styles.rest}>
          {plan.name}
        </Text>
        {plan.no_of_months !== undefined && <Text weight="medium">{counted(plan.no_of_months, 'month')}</Text>}
      </View>
      <BaseDropdown open={isOpen} onPress={() => setOpen(!isOpen)} analyticsLabel={`${plan.name} Clicked`}>
        <View style={[styles.row, { paddingHorizontal: GUTTER, paddingBottom: GUTTER, gap: GUTTER / 2 }]}>
          <Text weight="medium" color={COLORS.SKY_DARK}>{`${isOpen ? 'Hide' : 'View'} all offerings`}</Text>
          <View style={isOpen && styles.turned}>
            <SVGImage SVGComponent={Down} height={GUTTER / 2} fill="none" stroke={COLORS.SKY_DARK} />
          </View>
        </View>
        <Offerings plan={plan} classFrequencyPerWeek={classFrequencyPerWeek} />
      </BaseDropdown>
    </View>
  );
}

/**
 * Shows a row's value if there is one and a tick otherwise; an empty value also gets the tick.
 * Heading and description together form the key, so two rows may share a heading as long as their
 * descriptions differ.
 */
function Offerings({ plan, classFrequencyPerWeek }: PlanProps) {
  const { LAYOUT, CLRS, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={{ paddingHorizontal: GUTTER }}>
      {getOfferingList(plan, classFrequencyPerWeek).map(({ heading, description, value }) => (
        <View
          key={`${heading} ${description}`}
          style={[styles.row, styles.ruled, { borderColor: CLRS.GREY_2, paddingVertical: 0.75 * GUTTER, gap: GUTTER }]}
        >
          <View style={styles.rest}>
            <Text weight="medium">{heading}</Text>
            {description && (
              <Text renderAs="light" size="small">
                {description}
              </Text>
            )}
          </View>
          {value ? (
            <Text weight="bold" align="right">
              {value}
            </Text>
          ) : (
            <SVGImage SVGComponent={Tick} width={GUTTER} fill="none" stroke={COLORS.GRASS_DARK} />
          )}
        </View>
      ))}
    </View>
  );
}

const STATEMENTS = [
  {
    id: 'classes',
    heading: 'Flexible &\ncustom classes',
    description: 'Change teacher,\nclass schedules,\n& plan leaves. ',
    image: LEARN_PRICING_PLAN_IMG,
  },
  {
    id: 'support',
    heading: '24x7 academic\ncounsellor',
    description: 'Your point-of-\ncontact for any\nassistance',
    image: LEARN_PRICING_SUPPORT_IMG,
  },
  {
    id: 'refund',
    heading: 'No-questions-asked\nrefund policy',
    description: 'Not satisfied?\nGet refund for the\nremaining classes.',
    image: LEARN_PRICING_REFUND_IMG,
  },
];

/**
 * Scales each picture to the same height, 2 gutters, so that the headings below start level even
 * if the pictures differ in width. The scaled size is spread after the image record and so wins
 * over any width and height in it.
 */
function Statements() {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={styles.columns}>
      {STATEMENTS.map(({ id, heading, description, image }) => (
        <View key={id} style={[styles.rest, styles.column]}>
          <RemoteImage {...image} {...getScaledImageByHeight(image, 2 * GUTTER)} alt="" />
          <Separator heightX={0.5} />
          <Text size="small" weight="bold" align="center">
            {heading}
          </Text>
          <Separator heightX={0.25} />
          <Text size="small" renderAs="light" align="center">
            {description}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The card hides its overflow so that its contents are cut at the rounded corners. The flex in
 * rest takes the width that is left, which keeps months, values and ticks at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  columns: { flexDirection: 'row' },
  column: { alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  rest: { flex: 1 },
  card: { borderWidth: 1, overflow: 'hidden' },
  ruled: { borderTopWidth: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
});

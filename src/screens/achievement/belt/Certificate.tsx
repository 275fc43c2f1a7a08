/*
 * Shows the greeting with the goal count, and below it the certificate card. The first `Rising`
 * reports its end through `onEnd`, which sets `isGreeted`, and that starts the second. Both parts
 * take the student from the store and the colours from `beltLook`, while the belt's name is
 * printed just as the award spells it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { useActiveStudent } from '../../../hooks/useActiveStudent';
import type { AchievementOf } from '../../../routes/params';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { getShortName } from '../../../utils/students';
import { GradientHelper } from '../share-out/gradients';
import { Rising } from '../stage/motion';
import { withGrade } from '../texts';
import { beltLook } from './BeltMap';
import { goalLine } from './goalLine';
import { Signed } from './Signed';

type Props = { data: AchievementOf<'BELT'> };

/** The congratulation rises into sight, and then what it is about. */
export function Certificate({ data }: Props) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const { name } = useActiveStudent();
  // Goes from false to true once and is never set back, so the card's rise is started a single
  // time for each mount.
  const [isGreeted, setGreeted] = useState(false);
  const { currentBelt } = data;
  return (
    <View style={styles.wide}>
      <Rising by={GUTTER} onEnd={() => setGreeted(true)}>
        <Text
          role="heading"
          size="large"
          weight="bold"
          align="center"
          color={beltLook(currentBelt).bdColor}
          gutter={GUTTER}
        >
          {`Congrats! ${getShortName(name)} is \n a ${currentBelt} Belt`}
        </Text>
        <Text size="small" align="center" color={COLORS.TEXT_LIGHT} style={{ marginTop: GAP / 2 }}>
          {goalLine(data)}
        </Text>
      </Rising>
      <View style={{ height: 3 * GAP }} />
      <Rising started={isGreeted} by={GUTTER}>
        <Card data={data} />
      </Rising>
    </View>
  );
}

/**
 * The spaces around the bold name sit inside string expressions, because JSX drops blanks at a
 * line break. A missing name leaves its place empty instead of failing.
 */
function Card({ data }: Props) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const { name, grade } = useActiveStudent();
  const { currentBelt, achievedOn } = data;
  const [color1, color2] = beltLook(currentBelt).gradient;
  // Margin and padding together keep the text 3.5 gutters from either side: with a gutter of 10
  // the lines are 70 points narrower than the page.
  const inside = { marginHorizontal: 2 * GUTTER, paddingHorizontal: 1.5 * GUTTER, paddingVertical: GAP };
  return (
    <GradientHelper color1={color1} color2={color2} style={[styles.card, inside, { gap: GAP }]}>
      <Text align="center">
        {'This is to certify that '}
        <Text weight="bold">{name?.trim()}</Text>
        {` is upgraded to ${currentBelt} Belt in ${withGrade('Maths', grade, ' ')}.`}
      </Text>
      <Signed achievedOn={achievedOn} />
    </GradientHelper>
  );
}

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
  card: { borderRadius: 16, overflow: 'hidden' },
});

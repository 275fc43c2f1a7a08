/*
 * Shows the figures of one session in two rows under a sentence about its score. Coins and stones
 * are added up over the tasks by getPerformanceData, the other figures come straight from the
 * session. A figure whose value is missing is left out and the rest share its room, except that
 * earnings are shown even at 0.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { SILVER_COIN_IMG } from '../../../img';
import type { PastSession } from '../../../store/resources/progress';
import { useTheme } from '../../../theme/useTheme';
import { toTenths } from '../../../utils/numbers';
import { getMessage, getPerformanceData } from '../summary';

export function Performance({ session }: { session: PastSession }) {
  const { GUTTER } = useTheme().LAYOUT;
  // For tasks that won 25 coins, and 15 coins with a stone, this gives 40 coins and 1 stone. The
  // picture is the one of the first reward with badge details, whereas the count covers all
  // stones.
  const { score, coins, stones, stoneUrl } = getPerformanceData(session);
  // A missing count of correct answers reads as 0, as in "0/10", while a missing total hides the
  // whole figure.
  const { session_score_max_human, submitted_on_ts, total_correct_answers = 0, total_questions, alpha } = session;
  // The second row is always inset. The first row joins it when there are no stones, so that two
  // figures stand above two; with stones it needs the full width for three.
  const inset = { paddingHorizontal: 1.5 * GUTTER };
  // The conditions compare with undefined or with 0 instead of relying on truthiness. A score of 0
  // is still shown, and a bare 0 never ends up as a child of a View, where React Native doesn't
  // allow text.
  return (
    <View>
      <Text renderAs="eyebrow2" role="heading" style={styles.spaced}>
        PERFORMANCE
      </Text>
      <Separator heightX={0.25} />
      {score !== undefined && (
        <Text renderAs="body2" color="BLACK_75">
          {getMessage(score, session_score_max_human, submitted_on_ts)}
        </Text>
      )}
      <Separator heightX={1.5} />
      <View style={[styles.row, stones === 0 && inset]}>
        {score !== undefined && (
          <Figure caption="Score">
            <Text renderAs="h3">{toTenths(score)}</Text>
          </Figure>
        )}
        <Figure caption="Earnings">
          <RemoteImage {...SILVER_COIN_IMG} width={1.75 * GUTTER} height={1.75 * GUTTER} alt="" />
          <Text renderAs="h3">{coins}</Text>
        </Figure>
        {stones > 0 && (
          <Figure caption="Stones">
            {stoneUrl && (
              <RemoteImage url={stoneUrl} width={2 * GUTTER} height={2 * GUTTER} resizeMode="contain" alt="" />
            )}
            <Text renderAs="h3">{stones}</Text>
          </Figure>
        )}
      </View>
      <Separator heightX={1.5} />
      <View style={[styles.row, inset]}>
        {total_questions !== undefined && (
          <Figure caption="Correct Answers">
            <Text renderAs="h5">
              {total_correct_answers}
              <Text renderAs="h6">/{total_questions}</Text>
            </Text>
          </Figure>
        )}
        {alpha !== undefined && (
          <Figure caption="Avg. speed">
            <Text renderAs="h5">
              {alpha.toFixed(1)}
              <Text renderAs="h6" style={styles.unit}>
                {' sec'}
              </Text>
            </Text>
          </Figure>
        )}
      </View>
    </View>
  );
}

/**
 * Each figure takes an equal share of its row, a half or a third, with its children side by side
 * above the caption.
 */
function Figure({ caption, children }: { caption: string; children: ReactNode }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={styles.figure}>
      <View style={[styles.value, { gap: GUTTER / 4, minHeight: 1.5 * GUTTER }]}>{children}</View>
      <Text renderAs="body2" color="BLACK_75" align="center">
        {caption}
      </Text>
    </View>
  );
}

/**
 * The unit overrides any capitals that the h6 style may bring, so "sec" stays in small letters.
 */
const styles = StyleSheet.create({
  unit: { textTransform: 'none' },
  spaced: { letterSpacing: 1 },
  row: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center' },
  value: { flexDirection: 'row', alignItems: 'center' },
});

/*
 * Shows how one play of a times table went and offers two ways on, through the callbacks it is
 * given. SummaryPage holds no state: what it draws comes from the summary, and the cards for
 * messages and mistakes are left out when their lists are empty. Level draws one circle with its
 * number, and the circle for the new level grows in on a shared value of its own. The colours come
 * from faceOf, so a level looks the same here as on the page where a table is picked.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { BOLD, COLUMN, GameButton } from '../parts';
import { Text } from '../Text';
import { faceOf } from './Tables';
import type { Summary } from './tables';

type Props = { summary: Summary; onAgain: () => void; onDone: () => void };

/**
 * A higher level wins over mistakes: going from 2 to 3 with four mistakes is still "Level up".
 * "Perfect" needs an empty list of mistakes and a level that has not risen.
 */
const cheerFor = ({ nextLevel, prevLevel, mistakes }: Summary) =>
  nextLevel > prevLevel ? 'Level up' : mistakes.length === 0 ? 'Perfect' : 'Well done';

/** What the play-through has changed, and what to look at again. */
export function SummaryPage({ summary, onAgain, onDone }: Props) {
  // An empty name takes its comma with it, so the heading is just "Well done!". Right answers have
  // no field of their own: 20 attempts with 3 mistakes read "17 of 20 right".
  const { name, tableOf, prevLevel, nextLevel, attempts, mistakes, messages } = summary;
  return (
    <>
      <ScrollView style={styles.fill} contentContainerStyle={styles.page} bounces={false}>
        <View>
          <Text role="heading" style={styles.title}>
            {`${cheerFor(summary)}${name && `, ${name}`}!`}
          </Text>
          <Text style={styles.text}>{`Table of ${tableOf}: ${attempts - mistakes.length} of ${attempts} right`}</Text>
        </View>
        <View style={styles.levels} accessible aria-label={`Level ${prevLevel} before, level ${nextLevel} now`}>
          <Level level={prevLevel} when="before" size={72} />
          <Text style={styles.arrow}>→</Text>
          <Level level={nextLevel} when="now" size={104} />
        </View>
        {messages.length > 0 && (
          <View style={[styles.card, styles.advice]}>
            {messages.map((message) => (
              <Text key={message} style={styles.message}>
                {message}
              </Text>
            ))}
          </View>
        )}
        {mistakes.length > 0 && (
          <View style={styles.card}>
            <Text style={styles.message}>Look again</Text>
            {mistakes.map(({ sum, right, said }, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the same mistake may stand here twice
              <View key={i} style={styles.mistake}>
                <Text style={styles.solution}>{`${sum} = ${right}`}</Text>
                <Text style={styles.said}>{`not ${said}`}</Text>
              </View>
            ))}
          </View>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        <View style={styles.fill}>
          <GameButton label="Done" quiet onPress={onDone} />
        </View>
        <View style={styles.fill}>
          <GameButton label="Play again" onPress={onAgain} />
        </View>
      </View>
    </>
  );
}

function Level({ level, when, size }: { level: number; when: 'before' | 'now'; size: number }) {
  // The new level starts at nothing and the old one at full size, so the same animation to 1 shows
  // on the new one only.
  const scale = useSharedValue(when === 'now' ? 0 : 1);
  // Waits 300 ms, then takes 600 ms; the elastic easing goes a little past 1 before it settles
  // there. The shared value stays the same object between renders, so a new render does not start
  // this again.
  useEffect(() => scale.set(withDelay(300, withTiming(1, { duration: 600, easing: Easing.elastic(1.3) }))), [scale]);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  // Half the size as radius makes it round, and the number grows along: a size of 104 gives a
  // radius of 52, a font size of 52 and a line height of 65.
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor: faceOf(level) };
  return (
    <View style={styles.level}>
      <Animated.View style={[styles.circle, circle, style]}>
        <Text style={[styles.number, { fontSize: size / 2, lineHeight: size / 1.6 }]}>{level}</Text>
      </Animated.View>
      <Text style={styles.text}>{when === 'now' ? 'Level now' : 'Before'}</Text>
    </View>
  );
}

/**
 * With flexGrow the page fills the screen, so short content is centred while long content still
 * scrolls. In a style list the later entry wins: advice changes only the card's background.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { ...COLUMN, flexGrow: 1, justifyContent: 'center', gap: 20, paddingHorizontal: 20, paddingVertical: 8 },
  title: { fontFamily: BOLD, fontSize: 30, lineHeight: 38, textAlign: 'center', color: '#FFFFFF' },
  text: { fontFamily: BOLD, fontSize: 16, lineHeight: 24, textAlign: 'center', color: '#FFFFFF' },
  levels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  level: { alignItems: 'center', gap: 8 },
  circle: { alignItems: 'center', justifyContent: 'center', boxShadow: '0 5px 0 rgba(0, 0, 0, 0.28)' },
  number: { fontFamily: BOLD, color: '#2B2B2B' },
  arrow: { fontFamily: BOLD, fontSize: 32, color: '#FFFFFF' },
  card: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: '#FFFFFF' },
  advice: { backgroundColor: '#FFDC83' },
  message: { fontFamily: BOLD, fontSize: 16, lineHeight: 22, textAlign: 'center', color: '#2B2B2B' },
  mistake: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  solution: { fontFamily: BOLD, fontSize: 22, lineHeight: 30, color: '#2B2B2B' },
  said: { fontFamily: 'Athletics-Regular', fontSize: 16, lineHeight: 22, color: '#9E2F00' },
  buttons: { ...COLUMN, flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingTop: 12 },
});

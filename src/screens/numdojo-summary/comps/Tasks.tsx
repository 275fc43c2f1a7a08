/*
 * Lists the tasks of a session as rows joined by a dashed line that runs along their check marks.
 * Each row has a title, its correct answers and accuracy as far as they are known, and what the
 * task won. The rows keep no state and draw just what the session holds.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { ConnectedList } from '../../../components/lists/ConnectedList';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { SILVER_COIN_IMG, SYSTEM_ICON_CHECK_IMG, SYSTEM_ICON_PLUS_IMG } from '../../../img';
import type { PastSession } from '../../../store/resources/progress';
import { useTheme } from '../../../theme/useTheme';
import { getAccuracyColor } from '../summary';

/**
 * Taken from the session type, so it follows any change there. NonNullable is needed because a
 * session may have no tasks.
 */
type Task = NonNullable<PastSession['tasks']>[number];

/**
 * Defined outside Tasks: made during a render, it would be a new component type each time and its
 * separators would be mounted again.
 */
const Between = () => <Separator heightX={1} />;

/**
 * The index serves as key, which is enough for rows that have no state and are not reordered here.
 * The element width has to stay equal to the width of the circle in TaskItem, as the connector is
 * laid out by it.
 */
export function Tasks({ session }: { session: PastSession }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <ConnectedList
      data={session.tasks ?? []}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <TaskItem task={item} />}
      ItemSeparatorComponent={Between}
      elementWidth={GUTTER}
      connectorThickness={GUTTER / 16}
      connectorDashLength={GUTTER / 2}
      connectorColor="GREY_4"
      maskColor="WHITE"
      top={0.375 * GUTTER}
      itemsCentered={false}
      dashed
    />
  );
}

/**
 * The title depends on which names there are. Pack "Speed" with topic "Sums" reads "Speed: Sums",
 * the pack alone "Speed", the topic alone "Sums", and with neither it is "Workout". The pack
 * stands in the medium weight, the topic in the normal one.
 */
function TaskItem({ task }: { task: Task }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Without a total the correct answers aren't shown at all, so their default of 0 matters only
  // beside a known total, as in "0/8 correct".
  const { pack_name, topic_name, total_correct_answers = 0, total_questions, accuracy, rewards } = task;
  // The thin divider needs both a total and an accuracy, otherwise it would stand beside nothing.
  // The percentage is rounded for reading, but its colour comes from the exact value: 40.4 and 40
  // both read "40%", the first in orange, the second in red.
  return (
    <View style={[styles.row, { gap: GUTTER / 2 }]}>
      <FlexView
        background="GREY_4"
        width={GUTTER}
        height={GUTTER}
        borderRadius={GUTTER / 2}
        alignItems="center"
        justifyContent="center"
        style={{ marginTop: GUTTER / 4 }}
      >
        <RemoteImage
          {...SYSTEM_ICON_CHECK_IMG}
          width={0.875 * GUTTER}
          height={0.875 * GUTTER}
          tintColor={CLRS.WHITE}
          alt=""
        />
      </FlexView>
      <View style={styles.text}>
        <Text renderAs="body1">
          {pack_name && <Text renderAs="body1Medium">{topic_name ? `${pack_name}: ` : pack_name}</Text>}
          {topic_name ?? (pack_name ? '' : 'Workout')}
        </Text>
        <View style={[styles.line, { gap: GUTTER / 2 }]}>
          {total_questions !== undefined && (
            <Text renderAs="body2">
              {total_correct_answers}
              <Text renderAs="body2" color="BLACK_75">{`/${total_questions} correct`}</Text>
            </Text>
          )}
          {total_questions !== undefined && accuracy !== undefined && (
            <Separator color="GREY_3" width={1} height={GUTTER} />
          )}
          {accuracy !== undefined && (
            <Text renderAs="body2" color={getAccuracyColor(accuracy)}>
              {Math.round(accuracy)}%
            </Text>
          )}
        </View>
        {rewards && <Rewards rewards={rewards} />}
      </View>
    </View>
  );
}

/**
 * The stone comes first, then the coins, with a plus between them only when both are there. Coins
 * of 0 are shown, since only undefined hides them. The alt texts are worded to be read in a row:
 * "A stone", "and", "Coins". The stone depends on its picture here, while the total in Performance
 * counts the badge itself.
 */
function Rewards({ rewards: { coins, badge_meta } }: { rewards: NonNullable<Task['rewards']> }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={[styles.line, { gap: GUTTER / 4, marginTop: GUTTER / 4 }]}>
      {badge_meta?.badge_image_url && (
        <>
          <RemoteImage
            url={badge_meta.badge_image_url}
            width={1.5 * GUTTER}
            height={1.5 * GUTTER}
            resizeMode="contain"
            alt="A stone"
          />
          {coins !== undefined && (
            <RemoteImage {...SYSTEM_ICON_PLUS_IMG} width={GUTTER} height={GUTTER} tintColor={CLRS.GREY_3} alt="and" />
          )}
        </>
      )}
      {coins !== undefined && (
        <>
          <RemoteImage {...SILVER_COIN_IMG} width={1.375 * GUTTER} height={1.375 * GUTTER} alt="Coins" />
          <Text renderAs="eyebrow2" color="GREY_4">
            {coins}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * The text takes the width left by the circle, so a long title wraps beside it and not below.
 * Aligning to the top keeps the circle at the first line when it does.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
});

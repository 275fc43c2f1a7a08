import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../components/older/Touchable';
import { SVGImage } from '../../components/SVGImage';
import { useCloseRoute } from '../../hooks/openRoute';
import type { ACHIEVEMENT_MODAL } from '../../routes';
import type { Achievement } from '../../routes/params';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { AppCreated } from './AppCreated';
import { BeltAchievement } from './belt/BeltAchievement';
import { ChapterAchievement } from './ChapterAchievement';
import { GoalAchievement } from './GoalAchievement';
import { CloseSign } from './share-out/signs';
import { useGetAllUserTimeline } from './useGetAllUserTimeline';

/** One achievement of the child: handed over by the timeline, or looked up for a link. */
export function AchievementScreen({ route }: ScreenProps<typeof ACHIEVEMENT_MODAL>) {
  const { data, ts, type } = route.params ?? {};
  const { GUTTER } = useTheme().LAYOUT;
  const found = useGetAllUserTimeline(ts, type);
  const close = useCloseRoute();
  const achievement = data ?? found;
  return (
    <View style={styles.screen}>
      {achievement && <Page data={achievement} />}
      <View style={[styles.close, { top: 4 * GUTTER, right: 1.5 * GUTTER }]}>
        <Touchable label="Close" aria-label="Close" hitSlop={10} onPress={close}>
          <SVGImage SVGComponent={CloseSign} width={1.25 * GUTTER} />
        </Touchable>
      </View>
    </View>
  );
}

/** A type that this app doesn't know has no page. */
function Page({ data }: { data: Achievement }) {
  switch (data.achievementType) {
    case 'BELT':
      return <BeltAchievement data={data} />;
    case 'GOAL':
      return <GoalAchievement data={data} />;
    case 'CHAPTER':
      return <ChapterAchievement data={data} />;
    case 'PROJECT_CREATED':
      return <AppCreated data={data} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({ screen: { flex: 1 }, close: { position: 'absolute' } });

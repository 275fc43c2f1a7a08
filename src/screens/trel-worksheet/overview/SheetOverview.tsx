import { StyleSheet, View } from 'react-native';
import type { BadgeReward, SheetSubscriptions } from '../../../store/resources/records/worksheet';
import { BottomButton } from '../result/BottomButton';
import { SheetHeader } from '../result/SheetHeader';
import { SubscriptionRewards } from './SubscriptionRewards';

type Props = {
  nodeType?: string;
  title: string;
  isTimed: boolean;
  /** In seconds. */
  sheetTime?: number;
  /** 0 until it is known. */
  totalQuestions: number;
  /** Of the start button. */
  label: string;
  subscriptions?: SheetSubscriptions;
  rewards?: BadgeReward[];
  /** In Unix seconds. */
  dueDate?: number;
  /** The sheet is here, and may be opened. */
  canShow: boolean;
  enableStart: boolean;
  onStart: () => void;
};

/** What a sheet is about and what it offers, while its page loads beneath. */
export function SheetOverview({ label, subscriptions, rewards, dueDate, canShow, enableStart, ...props }: Props) {
  const { onStart, ...facts } = props;
  return (
    <View style={styles.column}>
      <SheetHeader canClose {...facts} />
      <SubscriptionRewards
        canShow={canShow}
        subscriptions={subscriptions}
        rewards={rewards}
        dueDate={dueDate}
        buttonLabel={label}
      />
      <BottomButton label={label} busy={!enableStart} onPress={onStart} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { flex: 1, justifyContent: 'space-between' } });

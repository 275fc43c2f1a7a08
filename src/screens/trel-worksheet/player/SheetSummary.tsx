/*
 * Covers the player with a grid of numbered items, grouped by getGroups, and a footer for handing
 * in the sheet. Picking an item sends CHANGE_QUESTION to the page and closes the summary; the
 * close button and the back key just close it. It holds no state: Player decides whether it is
 * mounted, and supplies the items and the submit handler. While isBusy is set, items and submit
 * button are disabled, but closing still works.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { Text } from '../../../components/older/Text';
import { Touchable } from '../../../components/older/Touchable';
import { IconButton } from '../../../components/older/widgets/IconButton';
import { backKey } from '../../../device/backKey';
import { WORSHEET_CROSS_CIRCLE_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { useSheetInsets } from '../useSheetInsets';
import type { SendEvent } from './Player';
import { getGroups, getShownItems, itemNumber } from './position';
import type { PlayerNavigation } from './protocol';

type Props = {
  items: PlayerNavigation['items'];
  navigationMode?: string;
  canAttempt?: boolean;
  /**
   * Player also sets this when it has kept attempt data, so a submission can be repeated after the
   * page was renewed.
   */
  submitSheetButton?: boolean;
  /** It is on its way to the service, or its page comes anew. */
  isBusy: boolean;
  sendEvent: SendEvent;
  onSheetSubmit: () => void;
  onSummaryClose: () => void;
};

const BLUE = '#1F48D8';

/** All items of the sheet: the way to any of them, and to handing the sheet in. */
export function SheetSummary(props: Props) {
  const { navigationMode, isBusy, sendEvent, onSummaryClose } = props;
  const { LAYOUT, CLRS } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  const { left, right, bottom } = useSheetInsets();
  // In the OPEN mode a child who can attempt the sheet may hand it in at any time; in other modes
  // the footer waits for submitSheetButton. Without canAttempt there is no footer in either case.
  const canSubmit = props.canAttempt && (navigationMode === 'OPEN' || props.submitSheetButton);
  // An effect event sees the latest onSummaryClose, which Player makes anew on each render. The
  // subscription below can therefore be made once and needn't follow the prop.
  const back = useEffectEvent(() => {
    onSummaryClose();
    return true;
  });
  // What subscribe returns serves as the cleanup, so the back key is let go when the summary
  // unmounts.
  useEffect(() => backKey.subscribe(() => back()), []);
  // Always opens the first question of the item, whichever one the child had reached in it.
  const pick = (itemIndex: number) => {
    sendEvent('CHANGE_QUESTION', { itemIndex, questionIndex: 0 });
    onSummaryClose();
  };
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: CLRS.WHITE }]}>
      <ScrollView
        bounces={false}
        contentContainerStyle={{
          marginHorizontal: Math.max(2 * GUTTER, left + 1.25 * GUTTER),
          paddingTop: 1.5 * GAP,
          paddingBottom: GAP,
        }}
      >
        <Text role="heading" weight="bold">
          Summary
        </Text>
        <View style={[styles.groups, { marginTop: GAP, rowGap: 0.75 * GAP }]}>
          {getGroups(getShownItems(props.items, navigationMode)).map(({ id, baseIndex, items }) => (
            <View key={id} style={[styles.row, { marginHorizontal: 1.375 * GUTTER }]}>
              {items.map(({ completed }, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: items never change their places
                <View key={`item-${baseIndex + place}`} style={{ marginHorizontal: 0.75 * GUTTER }}>
                  <Item index={baseIndex + place} completed={completed} disabled={isBusy} onPress={pick} />
                </View>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      {canSubmit && (
        <View style={[styles.footer, { paddingTop: GAP / 2, paddingBottom: Math.max(bottom, GAP / 2) }]}>
          <Button
            label="Submit Sheet"
            renderAs="secondary"
            size="small"
            alignSelf="flex-end"
            disabled={isBusy}
            busy={isBusy}
            style={{ marginRight: Math.max(right, GUTTER) }}
            onPress={props.onSheetSubmit}
          />
        </View>
      )}
      <View style={[styles.close, { top: GAP / 2, right: Math.max(right, GUTTER / 2) }]}>
        <IconButton
          aria-label="Close"
          icon={WORSHEET_CROSS_CIRCLE_IMG}
          iconSize={2 * GUTTER}
          onPress={onSummaryClose}
        />
      </View>
    </View>
  );
}

/**
 * The index counts through the whole sheet and not within a group: with a baseIndex of 5, the
 * third item of the group has index 7. CHANGE_QUESTION needs this one, while itemNumber makes the
 * text from it.
 */
type ItemProps = { index: number; completed?: boolean; disabled: boolean; onPress: (index: number) => void };

function Item({ index, completed, disabled, onPress }: ItemProps) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  // The strip of a completed item is 2 GAP high and starts GAP / 8 above, so it sticks out equally
  // at both ends. With a GAP of 16 the item is 28 high and the strip 32, which leaves 2 above and
  // 2 below.
  const size = { width: 3 * GUTTER, height: 1.75 * GAP };
  return (
    <Touchable
      aria-label={`${itemNumber(index)}, ${completed ? 'solved' : 'open'}`}
      hitSlop={6}
      disabled={disabled}
      style={[styles.item, size, !completed && styles.open]}
      onPress={() => onPress(index)}
    >
      {completed && (
        <>
          <View style={[StyleSheet.absoluteFill, styles.tint]} />
          <LinearGradient
            colors={['rgba(1,119,255,1)', 'rgba(31,72,215,1)']}
            style={[styles.strip, { height: 2 * GAP, top: -GAP / 8 }]}
          />
        </>
      )}
      <Text weight={completed ? 'light' : 'bold'} color={BLUE}>
        {itemNumber(index)}
      </Text>
    </Touchable>
  );
}

/**
 * The tint and the strip lie out of the flow, so a completed item keeps its number in the same
 * place as an open one.
 */
const styles = StyleSheet.create({
  groups: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { flexDirection: 'row' },
  footer: { borderTopWidth: 1, borderColor: '#E0E0E0' },
  close: { position: 'absolute' },
  item: { alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  open: { borderWidth: 1, borderColor: BLUE },
  tint: { borderRadius: 4, backgroundColor: 'rgba(1, 119, 255, 0.1)' },
  strip: { position: 'absolute', left: 0, width: 4, opacity: 0.6 },
});

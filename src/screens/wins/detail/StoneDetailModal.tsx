/*
 * Shows one stone category in a modal: the chosen stone's picture on top, then name and power, and
 * two tabs for the stones and the cool facts. The choice is a watched value made here and handed
 * to Stones, whose cells read it and set it on a press. This component watches the same value for
 * its picture, so a press in the bank changes the picture without a callback. The active tab is
 * ordinary state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalContainer } from '../../../components/modal/ModalContainer';
import type { ModalProps } from '../../../components/modal/view';
import { withModal } from '../../../components/modal/withModal';
import { Pressable } from '../../../components/Pressable';
import { Text } from '../../../components/Text';
import { makeWatched, useWatched } from '../../../hooks/useWatched';
import type { STONE_DETAIL_MODAL } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { BulletImage, BulletPoint } from './BulletPoint';
import { OverGlow } from './OverGlow';
import { Power } from './Power';
import { Stones } from './Stones';

/**
 * With as const the ids stay literal, so the tab state accepts these two and nothing else. The
 * body below tests for STONE_BANK and shows the facts for any other id, so a third tab would need
 * a branch of its own.
 */
const TABS = [
  { id: 'STONE_BANK', label: 'STONE BANK' },
  { id: 'COOL_FACTS', label: 'COOL FACTS' },
] as const;

/** A kind of stones: all of them, the won ones lit. */
function StoneDetail({ route, student }: ModalProps<typeof STONE_DETAIL_MODAL>) {
  // Only total_power decides whether the scale is shown; a missing power is turned into 0 by
  // Power.
  const { category_id, last_achieved, meta } = route.params.stoneCategory;
  const { GUTTER, DEVICE_HEIGHT } = useTheme().LAYOUT;
  const [tab, setTab] = useState<(typeof TABS)[number]['id']>('STONE_BANK');
  // The initialiser runs once per mount, so every render shares one watched object; making it in
  // the body would lose the choice at each render. Held here and not in Stones, it also outlives a
  // change of tab, which unmounts the bank. Cells compare by name, so a last stone without one
  // counts as no choice, and writing name again tells TypeScript that it is present.
  const [choice] = useState(() =>
    makeWatched(last_achieved?.name ? { ...last_achieved, name: last_achieved.name } : undefined),
  );
  // Undefined while nothing is chosen, and OverGlow then leaves the picture out.
  const picture = useWatched(choice, (stone) => stone?.reward_url);
  return (
    <OverGlow url={picture}>
      <ModalContainer height={0.6 * DEVICE_HEIGHT} style={{ paddingTop: 3.5 * GUTTER }}>
        <Text renderAs="h5" align="center" role="heading">
          {meta.display_name}
        </Text>
        <View style={[styles.row, { gap: GUTTER / 2, marginVertical: GUTTER / 2 }]}>
          {meta.total_power !== undefined && (
            <>
              <Text renderAs="eyebrow2" opacity={0.75}>
                POWER
              </Text>
              <Power power={meta.power} total={meta.total_power} />
            </>
          )}
        </View>
        <View role="tablist" style={[styles.row, { gap: 1.5 * GUTTER }]}>
          {TABS.map(({ id, label }) => (
            <Tab key={id} label={label} isActive={id === tab} onPress={() => setTab(id)} />
          ))}
        </View>
        {tab === 'STONE_BANK' ? (
          <Stones studentId={student.id} categoryId={category_id} choice={choice} />
        ) : (
          <ScrollView bounces={false} contentContainerStyle={{ padding: GUTTER, paddingHorizontal: 2.125 * GUTTER }}>
            <BulletPoint
              points={meta.cool_facts ?? []}
              icon={<BulletImage width={GUTTER} />}
              iconHeight={GUTTER}
              textRenderAs="body2"
              textWidth={15 * GUTTER}
            />
          </ScrollView>
        )}
      </ModalContainer>
    </OverGlow>
  );
}

function Tab({ label, isActive, onPress }: { label: string; isActive: boolean; onPress: () => void }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The bar of an inactive tab is transparent, not absent, so both tabs keep the same height and
  // nothing shifts on a change.
  const bar = { width: 5.25 * GUTTER, height: 2, backgroundColor: isActive ? CLRS.BLACK : CLRS.TRANSPARENT };
  return (
    <Pressable
      label="Stone Tab Click"
      role="tab"
      aria-label={label}
      aria-selected={isActive}
      hitSlop={GUTTER / 2}
      onPress={onPress}
    >
      <Text renderAs="eyebrow2" align="center" opacity={isActive ? 1 : 0.75}>
        {label}
      </Text>
      <View style={{ height: 0.625 * GUTTER }} />
      <View style={bar} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } });

export const StoneDetailModal = withModal(StoneDetail, { closeButton: true });

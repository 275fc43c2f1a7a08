/*
 * Shows the library as one flat list with at most one story open. The title of the open story is
 * the only state: the rows are built from it on each render, and a press on a header replaces or
 * clears it. An effect then brings the header of the newly opened story into view.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppBar, Container, Separator } from '../../components';
import { platform } from '../../device/platform';
import { useTheme } from '../../theme/useTheme';
import { StoryHeader } from './comps/StoryHeader';
import { LIBRARY } from './library';

/**
 * A row without a Part is a header; the list goes by that for the item type as well as for what it
 * draws.
 */
type Row = { key: string; title: string; Part?: ComponentType };

/** A story stays as it was left while it is scrolled out of view: it is never so long that it lies further away. */
const DRAWN_BEYOND = 3000;

/**
 * The parts of the open story follow right after its header, with keys such as "Images 0" and
 * "Images 1". Titles have to be unique, since they serve as keys and decide which story is open.
 */
const getRows = (open: string | null) =>
  LIBRARY.flatMap(([title, ...parts]): Row[] => [
    { key: title, title },
    ...(title === open ? parts.map((Part, place) => ({ key: `${title} ${place}`, title, Part })) : []),
  ]);

export function StoriesMainScreen() {
  const { CLRS } = useTheme();
  const { bottom } = useSafeAreaInsets();
  // The first story starts open; null means that all are closed.
  const [open, setOpen] = useState<string | null>(LIBRARY[0]?.[0] ?? null);
  const list = useRef<FlashListRef<Row>>(null);
  // The story that closes may have been a long one above: without this the new one would lie out of view.
  useEffect(() => {
    // The place in the library is also the place in the list, because the only extra rows come
    // after the open header. Nothing scrolls for the first story, at 0, or when none is open, at
    // -1.
    const index = LIBRARY.findIndex(([title]) => title === open);
    if (index > 0) list.current?.scrollToIndex({ index, animated: false });
  }, [open]);
  return (
    <KeyboardAvoidingView
      behavior={platform.os() === 'ios' ? 'padding' : 'height'}
      style={[styles.fill, { backgroundColor: CLRS.WHITE }]}
    >
      <AppBar title="Library" />
      <FlashList
        ref={list}
        maintainVisibleContentPosition={{ disabled: true }}
        data={getRows(open)}
        keyExtractor={({ key }) => key}
        getItemType={({ Part }) => (Part ? 'part' : 'header')}
        drawDistance={DRAWN_BEYOND}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item: { key, title, Part } }) =>
          Part ? (
            <Container key={key}>
              <Part />
            </Container>
          ) : (
            <StoryHeader title={title} open={title === open} onPress={() => setOpen(title === open ? null : title)} />
          )
        }
        ListFooterComponent={<Separator height={bottom} />}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

/*
 * Lists the questions and keeps two of them in state: the one that is open and the one whose
 * answer is loading. A press on a closed question makes it the next; when its `FAQ` reports a
 * height, `show` makes it the open one. The question's own text tells the entries apart, so no two
 * may be worded alike.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { List } from '../../../components/lists/List';
import { Separator } from '../../../components/Separator';
import { withContentContainer } from '../../../components/withContentContainer';
import { layoutAnimation } from '../../../device/layoutAnimation';
import type { TrelDetails } from '../../../store/resources/trelDetails';
import { useTheme } from '../../../theme/useTheme';
import { Heading } from '../comps/texts';
import { FAQ } from './FAQ';

type Props = { faq: NonNullable<TrelDetails['faq']> };

/** One answer is open at a time. The next takes its place once it knows its height: both move together. */
export const FAQList = withContentContainer(({ faq }: Props) => {
  const { GUTTER } = useTheme().LAYOUT;
  // The first answer is open from the start, without passing through `next`. Later changes of
  // `faq` do not alter the choice.
  const [open, setOpen] = useState(faq[0]?.question);
  const [next, setNext] = useState<string>();
  // Closing needs no measuring and happens at once. A question that is still loading stays the
  // next, and opens when it is ready.
  const press = (question: string) => {
    if (question === open) setOpen(undefined);
    else setNext(question);
  };
  const show = (question: string) => {
    // Asked for before the state changes, as it applies to the layout that follows them.
    layoutAnimation.next({ duration: 150, update: { type: 'easeInEaseOut' } });
    setOpen(question);
    setNext(undefined);
  };
  return (
    <View style={{ paddingHorizontal: GUTTER }}>
      <Heading>FAQs</Heading>
      <Separator heightX={1.5} />
      <List
        data={faq}
        keyExtractor={({ question }) => question}
        ItemSeparatorComponent={() => <Separator heightX={1} />}
        renderItem={({ item }) => (
          <FAQ
            faq={item}
            isOpen={item.question === open}
            isNext={item.question === next}
            onPress={press}
            onReady={show}
          />
        )}
      />
    </View>
  );
});

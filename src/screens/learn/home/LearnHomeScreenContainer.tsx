/*
 * Gathers what the learn tab needs and hands it to `LearnPage` as a list of sections. Two
 * resources are read for the student, the page's details and the child with its products; the
 * phone number comes from the store and the country code from a hook. `getFlatListData` makes the
 * sections from all of these on each render. The height of the demo bar is kept here because the
 * page and the chat button both depend on it.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { ChatCTA } from '../../../components/chat-cta/ChatCTA';
import { ChatRoom } from '../../../components/chat-cta/ChatRoom';
import { DemoStatusBar } from '../../../components/demo-status-bar/DemoStatusBar';
import { useIsDemoScheduled } from '../../../hooks/useIsDemoScheduled';
import { useParentsCountryCode } from '../../../hooks/useParentsCountryCode';
import { useResource } from '../../../hooks/useResource';
import type { LEARN_SCREEN } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import { useAppSelector } from '../../../store/hooks';
import { WITH_PRODUCTS } from '../../../store/resources/students';
import { HOME_PAGE } from '../../../store/resources/trelDetails';
import { LearnPage } from '../LearnPage';
import type { SectionItem } from '../sections';
import { getFlatListData } from './sections';

/** The learn tab of a child without live classes: what they are like, and the way to a free one. */
export function LearnHomeScreenContainer({ student }: ScreenProps<typeof LEARN_SCREEN>) {
  const page = useResource('trelDetails', student.id, { query: HOME_PAGE, reads: 'once' });
  const child = useResource('students', student.id, { query: WITH_PRODUCTS, reads: 'once' });
  const { data: details } = page;
  const products = child.data?.products;
  const isMathDemoScheduled = useIsDemoScheduled(products);
  const phone = useAppSelector(({ auth }) => auth.phone);
  const countryCode = useParentsCountryCode();
  const [demoBarHeight, setDemoBarHeight] = useState(0);
  const list = useRef<FlatList<SectionItem>>(null);
  // A tap on the tab that is already in front scrolls this list to the top, so `LearnPage` must
  // pass the ref on to something that scrolls.
  useScrollToTop(list);
  const grade = Number(student.grade);
  // No section is shown before the details are there. Products may arrive later: until then they
  // count as none.
  const sections = details
    ? getFlatListData({ products, isMathDemoScheduled, details, grade, phone, countryCode })
    : [];
  return (
    <LearnPage
      ref={list}
      resource={[page.resource, child.resource]}
      onRefresh={() => {
        // The sections draw on both resources, so pulling to refresh loads both.
        page.load();
        child.load();
      }}
      sections={sections}
      windowSize={3}
      footer={<ChatRoom />}
      barHeight={demoBarHeight}
      renderSiblings={() => (
        <>
          <DemoStatusBar showDemoTime onHeightChange={setDemoBarHeight} />
          <ChatCTA demoBarHeight={demoBarHeight} />
        </>
      )}
    />
  );
}

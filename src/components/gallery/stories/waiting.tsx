/*
 * Shows what a user sees while something is awaited, has failed or has arrived: the loader, the
 * failure notice and the screens built around a resource. Except for the web view, the screen
 * stories get their resource from useExample, where nothing is read until Load is pressed. The
 * screen then follows the state of the resource and draws the lines through the callbacks it was
 * given.
 */
import { type ComponentRef, type ReactNode, useRef } from 'react';
import type { FlatList, ScrollView } from 'react-native';
import { useParent } from '../../../hooks/useParent';
import { useResource } from '../../../hooks/useResource';
import { FlatListScreen, ScrollViewScreen, SectionListScreen, SimpleScreen, WebViewScreen } from '../..';
import { Button } from '../../Button';
import { Failure } from '../../Failure';
import { FlexView } from '../../FlexView';
import { RocketLoader } from '../../rocket-loader/RocketLoader';
import { Separator } from '../../Separator';
import { Text } from '../../Text';
import type { Story } from '../story';

const nothing = () => {};
/**
 * A scrolling screen needs a bounded height, as it would otherwise grow with its content and have
 * nothing to scroll. Whatever reaches beyond the frame is clipped.
 */
const Screen = ({ height = 600, children }: { height?: number; children: ReactNode }) => (
  <FlexView height={height} style={{ overflow: 'hidden' }}>
    {children}
  </FlexView>
);

/** A record of the service, asked for by a press: a test can set how it is answered. */
function useExample() {
  const { resource, data, load } = useResource('students', 'st-101', { reads: 'never' });
  // Built on every render, whether or not the record has come; without data the first text is
  // "undefined 1". The screens get the lines through callbacks, which leaves it to them when to
  // draw. The ids run from 1 to 60, one above the index.
  const lines = Array.from({ length: 60 }, (_, index) => ({ id: index + 1, text: `${data?.name} ${index + 1}` }));
  // The frame holds the props that the screens have in common and is spread into each; load is
  // returned once more for the button.
  return { frame: { resource, onRefresh: load }, load, lines };
}

type Line = { id: number; text: string };
/**
 * Shared by three examples: the two list screens take it as a prop, and Scrolling calls it by hand
 * for each line.
 */
const renderItem = ({ item }: { item: Line }) => (
  <FlexView gapX={0.5}>
    <Text renderAs="body1">{item.text}</Text>
  </FlexView>
);

const Rule = () => <Separator color="GREY_3" />;
const Heading = () => <Text renderAs="h4">Heading</Text>;
const Footer = () => <Button label="Below the list" onPress={nothing} />;

/**
 * One flag changes two things, the render mode and the background, so the two stories differ in
 * both.
 */
function Simple({ strict = false }) {
  const { frame, load, lines } = useExample();
  return (
    <>
      <Button label="Load" onPress={load} />
      <Screen>
        <SimpleScreen
          {...frame}
          renderMode={strict ? 'strict' : 'lite'}
          background={strict ? 'BLUE_1' : undefined}
          renderScreen={() => <Text renderAs="h4">{lines[0]?.text}</Text>}
        />
      </Screen>
    </>
  );
}

function Scrolling() {
  const { frame, load, lines } = useExample();
  // Null until a scroll view is attached, so the button uses ?. and does nothing before that.
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <>
      <Button label="Load" onPress={load} />
      <Button label="To the top" renderAs="secondary" onPress={() => view.current?.scrollTo({ y: 0 })} />
      <Screen>
        <ScrollViewScreen
          {...frame}
          ref={view}
          refreshable
          renderScreen={() => lines.map((item) => <FlexView key={item.id}>{renderItem({ item })}</FlexView>)}
          renderSiblings={Footer}
        />
      </Screen>
    </>
  );
}

/**
 * By default all 60 lines are listed. A length of 2 leaves room in the frame, which shows how
 * centerContent and the footer behave with a short list.
 */
function Listed({ length = 60 }) {
  const { frame, load, lines } = useExample();
  const list = useRef<FlatList<Line>>(null);
  return (
    <>
      <Button label="Load" onPress={load} />
      <Button label="Further" renderAs="secondary" onPress={() => list.current?.scrollToOffset({ offset: 800 })} />
      <Screen>
        <FlatListScreen
          {...frame}
          ref={list}
          refreshable
          centerContent
          getData={() => lines.slice(0, length)}
          renderItem={renderItem}
          renderSiblings={Footer}
          ItemSeparatorComponent={Rule}
          ListHeaderComponent={Heading}
        />
      </Screen>
    </>
  );
}

function Sections() {
  const { frame, load, lines } = useExample();
  // Makes three sections of 20 lines. The one from 20 takes the indexes 20 to 39, whose ids are 21
  // to 40, so its header reads "From 21". The start also serves as the section's id.
  const sections = [0, 20, 40].map((from) => ({ id: from, data: lines.slice(from, from + 20) }));
  // The headers stick to the top while rows pass beneath them, so they need a background of their
  // own to stay readable.
  return (
    <>
      <Button label="Load" onPress={load} />
      <Screen>
        <SectionListScreen
          {...frame}
          refreshable
          stickySectionHeadersEnabled
          getSections={() => sections}
          renderItem={renderItem}
          renderSectionHeader={({ section }) => (
            <FlexView background="WHITE">
              <Text renderAs="h4">{`From ${section.id + 1}`}</Text>
            </FlexView>
          )}
        />
      </Screen>
    </>
  );
}

/**
 * A parent without a ref_link gives the view an empty string instead of undefined.
 */
const Page = () => (
  <Screen>
    <WebViewScreen source={{ uri: useParent().ref_link ?? '' }} title="Invitation" />
  </Screen>
);

const LONG = 'Uploading a picture of the whole family, which takes a little longer than usual over this connection';

export const stories: Story[] = [
  {
    name: 'RocketLoader, regular, and small with a long message',
    // The loading prop is fixed, so both loaders keep waiting for as long as the story is open.
    Example: () => (
      <>
        <Screen height={300}>
          <RocketLoader loading message="Changing Program" onAnimationComplete={nothing} />
        </Screen>
        <Screen height={300}>
          <RocketLoader loading size="small" background="BLUE_1" message={LONG} onAnimationComplete={nothing} />
        </Screen>
      </>
    ),
  },
  {
    name: 'Failure, and while it tries again',
    // The second notice has isLoading set from outside, so the look of a retry can be seen without
    // a press.
    Example: () => (
      <>
        <Failure onRefresh={nothing} />
        <Failure onRefresh={nothing} isLoading />
      </>
    ),
  },
  { name: 'SimpleScreen', Example: () => <Simple /> },
  { name: 'Strict SimpleScreen with a background', Example: () => <Simple strict /> },
  { name: 'ScrollViewScreen', Example: Scrolling },
  { name: 'FlatListScreen', Example: () => <Listed /> },
  { name: 'Short FlatListScreen', Example: () => <Listed length={2} /> },
  { name: 'SectionListScreen', Example: Sections },
  { name: 'WebViewScreen', Example: Page },
];

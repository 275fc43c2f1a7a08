/*
 * Shows example screens fed with up to two simulated resources. The stories split r1 and r2 from
 * the props meant for the screen, combine them through getResources, and draw their data as text
 * blocks or as rows. The web view story stands apart: it takes no props and loads a fixed report.
 */
import { Fragment } from 'react';
import {
  FlatListScreen,
  FlexView,
  ScrollViewScreen,
  SectionListScreen,
  Separator,
  SimpleScreen,
  Text,
  WebViewScreen,
} from '../../../components';
import { MPR_DOMAIN_URL } from '../../../constants/config';
import { getResources, getRows, getSections, type MarkedRow, type Simulated } from './records';

/**
 * Either resource may be missing, and one that is there may still have no data.
 */
type Records = { r1?: Simulated; r2?: Simulated };
type Common = Records & { onRefresh: () => void; renderMode: 'lite' | 'strict' };
type Scrolling = Common & { refreshable: boolean; bounces: boolean };
type Listing = Scrolling & { onEndReached: () => void };

/**
 * The place in the array gives the number in the heading, so an empty r1 must not be filtered out
 * first. With data in r2 alone, the heading is "Resource 2" and no separator precedes it.
 */
const Texts = ({ r1, r2 }: Records) => (
  <FlexView gutterX={1} gapX={1}>
    {[r1, r2].map(
      (record, place) =>
        record?.data && (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change places.
          <Fragment key={place}>
            {place === 1 && r1?.data && <Separator heightX={1} />}
            <Text renderAs="h4">{`Resource ${place + 1}`}</Text>
            <Separator heightX={1} />
            <Text renderAs="body1">{record.data.map(({ value }) => value).join(' ')}</Text>
          </Fragment>
        ),
    )}
  </FlexView>
);

export const SimpleScreenStory = ({ r1, r2, ...rest }: Common) => (
  <SimpleScreen {...rest} resource={getResources(r1, r2)} renderScreen={() => <Texts r1={r1} r2={r2} />} />
);

export const ScrollViewScreenStory = ({ r1, r2, ...rest }: Scrolling) => (
  <ScrollViewScreen {...rest} resource={getResources(r1, r2)} renderScreen={() => <Texts r1={r1} r2={r2} />} />
);

/**
 * Both lists use this row, and its colour is the only sign of which resource a value came from.
 */
const Row = ({ item }: { item: MarkedRow }) => (
  <FlexView gutterX={1} gapX={0.75}>
    <Text renderAs="body1" color={item.resource === 'r1' ? 'BLACK' : 'PURPLE_6'}>
      {item.value}
    </Text>
  </FlexView>
);
const Line = () => <Separator color="GREY_4" />;

/**
 * This screen takes onEndReached as loadMore, so it is pulled out of the rest; the section list
 * below gets it under its own name.
 */
export const FlatListScreenStory = ({ r1, r2, onEndReached, ...rest }: Listing) => (
  <FlatListScreen
    {...rest}
    loadMore={onEndReached}
    resource={getResources(r1, r2)}
    getData={() => getRows(r1, r2)}
    renderItem={Row}
    ItemSeparatorComponent={Line}
  />
);

export const SectionListScreenStory = ({ r1, r2, ...rest }: Listing) => (
  <SectionListScreen
    {...rest}
    resource={getResources(r1, r2)}
    getSections={() => getSections(getRows(r1, r2))}
    stickySectionHeadersEnabled
    renderSectionHeader={({ section }) => (
      <FlexView background="WHITE" gutterX={1} gapX={0.5}>
        <Text renderAs="h4">{section.title}</Text>
      </FlexView>
    )}
    renderItem={Row}
    ItemSeparatorComponent={Line}
  />
);

/** A monthly report: August 2021 in India. */
const REPORT = '/mpr/0f4b1c6e-0a2d-11ec-9a03-0242ac130003';
/**
 * In seconds, from 1 August 00:00:00 to 31 August 23:59:59 in India: the ends are 2678399 apart,
 * which is 31 days less one second.
 */
const MONTH = 'from_ts=1627756200&timezone=Asia%2FKolkata&to_ts=1630434599';

export const WebViewScreenStory = () => (
  <WebViewScreen title="Monthly progress report" source={{ uri: `${MPR_DOMAIN_URL}${REPORT}?${MONTH}` }} />
);

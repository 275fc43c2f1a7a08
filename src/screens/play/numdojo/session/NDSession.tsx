/*
 * Draws the last stop of the path as a planet, and once the path's current index has reached it,
 * adds the session's totals and a button to the summary. The path's props go straight on to
 * NDPlanet, which does the placing and moving. The totals are computed from the session's tasks
 * and laid out in a bordered row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../../components/Button';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { useReplaceRoute } from '../../../../hooks/openRoute';
import { SILVER_COIN_IMG } from '../../../../img';
import { NUMDOJO_SPACE_STATION_LOTTIE } from '../../../../lottie';
import { NUM_DOJO_SUMMARY_SCREEN } from '../../../../routes';
import type { PracticeSession } from '../../../../store/resources/feeds';
import { useTheme } from '../../../../theme/useTheme';
import { NDPlanet } from '../planets/NDPlanet';
import type { PathProps } from './NDTask';
import { totalsOf } from './totals';

/** The fuel station: the way ends here for today. */
export function NDSession({ session, ...path }: PathProps & { session: PracticeSession }) {
  // Decides colour, text and summary together: before the station is reached it is grey and shows
  // only its name. It is disabled either way, so a tap shakes it and opens nothing.
  const isCurrent = path.index === path.currentTaskIndex;
  // Below the station there is little room on small phones.
  const isShort = useTheme().LAYOUT.DEVICE_HEIGHT < 720;
  return (
    <NDPlanet
      {...path}
      lottieUrl={NUMDOJO_SPACE_STATION_LOTTIE.url}
      locked={false}
      disabled
      greyscale={!isCurrent}
      name="Fuel station"
    >
      <Text renderAs="body2" color="WHITE">
        {isCurrent ? 'Refuelling...\nSee you tomorrow' : 'Fuel station'}
      </Text>
      {isCurrent && (
        <>
          <Separator heightX={isShort ? 0.25 : 2} />
          <SessionSummary session={session} isShort={isShort} />
        </>
      )}
    </NDPlanet>
  );
}

/**
 * The number of places in the stones row, with the "+" counter taking one of them when there are
 * too many.
 */
const MOST_STONES = 3;

type SummaryProps = { session: PracticeSession; isShort: boolean };

function SessionSummary({ session: { tasks, id: sessionId }, isShort }: SummaryProps) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  const replace = useReplaceRoute();
  const { score, coins, stones } = totalsOf(tasks);
  // Three stones are all shown. With four, two are shown and the counter says +2, so a counter
  // never stands for a single stone.
  const shown = stones.length > MOST_STONES ? stones.slice(0, MOST_STONES - 1) : stones;
  const more = stones.length - shown.length;
  // The same proportion as the halo in NDPlanet. The two have to change together, or the shift
  // below no longer fits the planet.
  const halo = (DEVICE_WIDTH * 280) / 375;
  const box = {
    borderWidth: GUTTER / 16,
    borderColor: CLRS.GREY_4,
    borderRadius: GUTTER / 2,
    backgroundColor: CLRS.REAL_BLACK_50,
  };
  // Replaces the route instead of opening one on top, so going back from the summary doesn't
  // return here.
  const openSummary = () => replace(NUM_DOJO_SUMMARY_SCREEN, { sessionId, enableAppRating: true });
  // The summary sits in the planet's label, which starts right of the halo's left edge and has a
  // padding of 0.75 GUTTER. This takes back the padding and a further quarter of the halo: with a
  // width of 375 and a GUTTER of 16, −(70 + 12) = −82.
  const left = -(halo / 4 + 0.75 * GUTTER);
  return (
    <View style={[styles.column, { transform: [{ translateX: left }], gap: isShort ? GUTTER / 2 : GUTTER }]}>
      <View style={[styles.row, box]}>
        <Total name="SCORE">
          <Text renderAs="h5" color="WHITE">
            {score}
          </Text>
        </Total>
        <Divider />
        <Total name="COINS">
          <RemoteImage {...SILVER_COIN_IMG} width={GUTTER} height={GUTTER} alt="" />
          <Text renderAs="h5" color="WHITE">
            {coins}
          </Text>
        </Total>
        {stones.length > 0 && (
          <>
            <Divider />
            <Total name="STONES">
              {shown.map(
                ({ badge_image_url: url }) =>
                  url && <RemoteImage key={url} url={url} width={1.5 * GUTTER} height={1.5 * GUTTER} alt="a stone" />,
              )}
              {more > 0 && (
                <View style={[styles.more, { borderColor: CLRS.GREY_4, borderRadius: GUTTER, padding: GUTTER / 4 }]}>
                  <Text renderAs="body3" color="WHITE">{`+${more}`}</Text>
                </View>
              )}
            </Total>
          </>
        )}
      </View>
      <Button label="View summary" size={isShort ? 'small' : 'regular'} width={12.5 * GUTTER} onPress={openSummary} />
    </View>
  );
}

/**
 * Puts the name above a row of its children, so that a picture and a number, or several stones,
 * stand side by side under one heading.
 */
function Total({ name, children }: { name: string; children: ReactNode }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.column, { padding: 0.75 * GUTTER, gap: GUTTER / 4 }]}>
      <Text renderAs="body3" color="WHITE_70">
        {name}
      </Text>
      <View style={[styles.row, { gap: GUTTER / 4 }]}>{children}</View>
    </View>
  );
}

function Divider() {
  const { LAYOUT, CLRS } = useTheme();
  // The height is given outright because the row centres its children instead of stretching them;
  // without it the line would have none.
  return <View style={{ width: 1, height: 2 * LAYOUT.GUTTER, backgroundColor: CLRS.GREY_4 }} />;
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  more: { borderWidth: 0.5 },
});

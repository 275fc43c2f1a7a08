/*
 * Stacks the tab from top to bottom: the streak if wanted, the dark main card, and a white sheet
 * drawn over that card's lower edge. `playCards` picks the main card from the feed and says what
 * the sheet lists, while the session gate and the stored reminder decide where a reminder is
 * offered. The cards open their own routes; only closing the streak is passed up.
 */
import { StyleSheet, View } from 'react-native';
import { CardBoundary } from '../../../components/boundary/CardBoundary';
import { Container } from '../../../components/Container';
import { ChatRoom } from '../../../components/chat-cta/ChatRoom';
import { List } from '../../../components/lists/List';
import { Separator } from '../../../components/Separator';
import { Streak } from '../../../components/streak/Streak';
import type { Id } from '../../../constants/records';
import { BelowEnd } from '../../../device/BelowEnd';
import { useSessionGate } from '../../../hooks/useSessionGate';
import { useAppSelector } from '../../../store/hooks';
import type { FeedItem } from '../../../store/resources/feeds';
import type { StreakSummary } from '../../../store/resources/streakSummary';
import { useTheme } from '../../../theme/useTheme';
import { Background } from './cards/Background';
import { NumDojoDetailsCard } from './cards/NumDojoDetailsCard';
import { NumDojoNoDOBCard } from './cards/NumDojoNoDOBCard';
import { NumDojoReminderCard } from './cards/NumDojoReminderCard';
import { NumDojoSessionCard } from './cards/NumDojoSessionCard';
import { TablesCard } from './cards/TablesCard';
import { listCardsOf, mainCardOf } from './playCards';

/**
 * The streak may be missing while the feed is there; the tab then simply starts with the main
 * card.
 */
type Props = {
  feedData: readonly FeedItem[];
  streakData?: StreakSummary;
  streakVisible: boolean;
  onCloseStreakCard: () => void;
  studentId: Id;
};

/** One card says what to do now; a white sheet below it holds the rest. */
export function PlayView({ feedData, streakData, streakVisible, onCloseStreakCard, studentId }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH, DEVICE_HEIGHT } = LAYOUT;
  const reminder = useAppSelector(({ auth }) => auth.numdojoReminder);
  // The gate is spread whole into the session card, which needs two of its values; the others are
  // used here.
  const gate = useSessionGate(studentId);
  const { isFirstCompletion } = gate;
  // Undefined when the feed has none of the three main kinds. The dark background then stands
  // without content.
  const main = mainCardOf(feedData);
  // After the first completion the offer belongs in the details card, and `listCardsOf` holds back
  // the one in the sheet for the same reason. Both go by the same two values, so the reminder
  // isn't offered twice.
  const wantsSnackBar = isFirstCompletion && !reminder;
  const { tables, offersReminder } = listCardsOf({ feed: feedData, isFirstCompletion, reminder });
  // Grows with the width just as the card's height does, so the covered share stays the same: 56
  // of 404 on a width of 375, 112 of 808 on 750.
  const overlap = (DEVICE_WIDTH * 56) / 375;
  // The negative margin pulls the sheet up over the dark card, which shows behind the rounded
  // corners. It must come after the card in the tree to be drawn on top.
  const sheet = {
    marginTop: -overlap,
    paddingTop: 2 * GUTTER,
    borderTopLeftRadius: 1.5 * GUTTER,
    borderTopRightRadius: 1.5 * GUTTER,
    backgroundColor: CLRS.WHITE,
  };
  return (
    <>
      {streakVisible && streakData?.date_wise_sessions && (
        <CardBoundary>
          <Streak streakSummary={streakData} onClose={onCloseStreakCard} />
        </CardBoundary>
      )}
      <CardBoundary>
        <Background addSnackBarHeight={wantsSnackBar}>
          {main?.card_type === 'PS_SESSION' && <NumDojoSessionCard data={main.data} {...gate} />}
          {main?.card_type === 'PS_SESSION_DETAIL' && (
            <NumDojoDetailsCard data={main.data} showReminderSnackBar={wantsSnackBar} />
          )}
          {main?.card_type === 'PS_DOB_UPDATE' && <NumDojoNoDOBCard />}
        </Background>
      </CardBoundary>
      <View style={[styles.fill, sheet]}>
        <Container inherit={false} gutterX={1}>
          <View style={{ gap: 2 * GUTTER, paddingBottom: 2 * GUTTER }}>
            <List
              data={tables}
              keyExtractor={(_, index) => String(index)}
              ItemSeparatorComponent={() => <Separator heightX={2} />}
              renderItem={({ item: { data } }) => (
                <CardBoundary>
                  <TablesCard
                    tableStats={data.table_stats}
                    wantsPhone={gate.hasPlayedTables && !gate.isPhoneVerified}
                  />
                </CardBoundary>
              )}
            />
            {offersReminder && <NumDojoReminderCard />}
          </View>
        </Container>
        <ChatRoom />
        {/* Whoever pulls further up sees white, too. */}
        <BelowEnd height={DEVICE_HEIGHT} color={CLRS.WHITE} />
      </View>
    </>
  );
}

/**
 * Lets the sheet fill the screen when its cards are short. This works because the scroll view's
 * content container grows, too.
 */
const styles = StyleSheet.create({ fill: { flexGrow: 1 } });

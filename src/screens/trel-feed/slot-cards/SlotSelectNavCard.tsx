/*
 * Shows up to two cards for enrolled courses that still wait: one with a button for picking a
 * start date, one that says the classes are all set. The cards are computed from the student's
 * courses and an id read from a data pipe, which tells the course that was just set. That id
 * decides whether a rocket flies and which card goes last; the landing writes to the same pipe.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { Container } from '../../../components/Container';
import { Card } from '../../../components/older/Card';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import type { Id } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useActiveStudent } from '../../../hooks/useActiveStudent';
import { useDataPipe } from '../../../hooks/useDataPipe';
import { STAR_BURST_2_IMG } from '../../../img';
import { SLOT_SELECTOR_SCREEN } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { getShortName } from '../../../utils/students';
import { getCards, getHeading, inOrder, type SlotCard } from './cards';
import { Rocket } from './Rocket';

/** What newly bought courses still wait for. */
export function SlotSelectNavCard() {
  const { LAYOUT, CLRS } = useTheme();
  const student = useActiveStudent();
  // The slot selector leaves the course here that it has just set.
  const { value: allSetCourseId, update } = useDataPipe<Id>({ uuid: `${student.id}_allSetCourseId` });
  // The student's own flag comes first: without it nothing shows, whatever the status of the
  // courses. With it, the list of cards can still be empty.
  if (!student.enrolled_courses_awaiting_preferences) return null;
  // getCards puts the parent's card before the teacher's. inOrder compares only a card's own id,
  // that of its first course, so it moves the parent's card down if that course is the one just
  // set but its status still says that it waits.
  const cards = inOrder(getCards(student.enrolled_courses ?? [], allSetCourseId), allSetCourseId);
  if (cards.length === 0) return null;
  return (
    <View style={{ backgroundColor: CLRS.YELLOW_4, paddingVertical: LAYOUT.GAP }}>
      <Container inherit={false} gutterX={1} style={{ gap: LAYOUT.GAP }}>
        {cards.map((card) => (
          <LaunchCard
            key={`${card.isAllSet}`}
            card={card}
            firstName={getShortName(student.name)}
            onLanded={() => update('')}
          />
        ))}
      </Container>
    </View>
  );
}

/**
 * Both kinds of card share the layout; isAllSet swaps the button for a line of text and stands the
 * rocket at its end. getCards fills courses just for the card that has the button.
 */
function LaunchCard({ card, firstName, onLanded }: { card: SlotCard; firstName: string; onLanded: () => void }) {
  const { LAYOUT, CLRS } = useTheme();
  const open = useOpenRoute();
  const { id, isAllSet, animate, courses } = card;
  // Half the picture's size, with a third of that pushed out of the corner: 120 wide is drawn 60
  // wide at -20, and the card clips what sticks out.
  const burst = { width: STAR_BURST_2_IMG.width / 2, height: STAR_BURST_2_IMG.height / 2 };
  return (
    <Card style={styles.clipped}>
      <View style={[styles.burst, { top: -burst.height / 3, left: -burst.width / 3 }]}>
        <RemoteImage {...STAR_BURST_2_IMG} {...burst} tintColor={CLRS.YELLOW_1} alt="" />
      </View>
      <View style={[styles.row, { paddingLeft: LAYOUT.GUTTER }]}>
        <View style={[styles.text, { paddingVertical: LAYOUT.GUTTER }]}>
          <Text renderAs="h4">{getHeading(card.cardDetail, firstName)}</Text>
          {isAllSet && (
            <>
              <Separator heightX={0.5} />
              <Text renderAs="body2" color="BLACK_75">
                {'We will confirm your\nprefrences shortly.'}
              </Text>
            </>
          )}
        </View>
        <View style={[styles.rocket, { marginVertical: -LAYOUT.GUTTER / 2 }]}>
          <Rocket at={isAllSet ? 'end' : 'start'} flies={animate} onLanded={onLanded} />
        </View>
      </View>
      {!isAllSet && (
        <View style={{ paddingBottom: LAYOUT.GUTTER }}>
          <Button
            label="Pick a start date"
            size="small"
            alignSelf="center"
            onPress={() => open(SLOT_SELECTOR_SCREEN, { courses: courses ?? [], currCourseId: id })}
          />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  burst: { position: 'absolute' },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  rocket: { alignSelf: 'stretch' },
});

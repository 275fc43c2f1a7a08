/*
 * Shows the parent's children as a row of round avatars to swipe through, with a tile for adding
 * one more at the end while there is room. Students and the add tile travel through one carousel
 * as a union type, and the render function tells them apart and picks the component. Taps come
 * back to Children, which alone opens routes; the two tiles just call the onPress they were given.
 * Sizes are multiples of GUTTER, so both kinds of tile have to agree on them.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Carousel } from '../../../components/lists/Carousel';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { StudentAvatar } from '../../../components/StudentAvatar';
import { Text } from '../../../components/Text';
import { gradeLabel } from '../../../constants/grades';
import { MAX_STUDENTS_LIMIT } from '../../../constants/limits';
import type { StudentRecord } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import { SYSTEM_ICON_PLUS_IMG } from '../../../img';
import { CREATE_STUDENT_SCREEN, STUDENT_PROFILE_EDIT_SCREEN, STUDENT_PROFILE_SCREEN } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../utils/sizes';

/**
 * One shared object, since isAddTile compares by identity: a copy with the same id would be taken
 * for a student. Its id also serves as the list key next to the students' ids.
 */
const ADD_TILE = { id: 'add-student' } as const;
type Tile = StudentRecord | typeof ADD_TILE;
const isAddTile = (tile: Tile): tile is typeof ADD_TILE => tile === ADD_TILE;

export function Children({ students }: { students: StudentRecord[] }) {
  const { GUTTER, DEVICE_WIDTH, CONTAINER_WIDTH } = useTheme().LAYOUT;
  const open = useOpenRoute();
  // A child without enrolled_in_intel goes to the edit screen instead of the profile. Only the id
  // is passed on, not the record.
  const showChild = ({ id: studentId, enrolled_in_intel }: StudentRecord) =>
    open(enrolled_in_intel ? STUDENT_PROFILE_SCREEN : STUDENT_PROFILE_EDIT_SCREEN, { studentId });
  // Lines the heading and the first avatar up with the rest of the page although the carousel
  // spans the whole width. With a device of 400, a container of 360 and a GUTTER of 16 it is (400
  // - 360) / 2 + 16 = 36.
  const side = (DEVICE_WIDTH - CONTAINER_WIDTH) / 2 + GUTTER;
  return (
    <FlexView background="GREY_1" gapX={1}>
      <View style={{ paddingHorizontal: side }}>
        <Text renderAs="h6" role="heading">
          Your children
        </Text>
        <Text renderAs="body3" color="BLACK_75">
          View student profile
        </Text>
      </View>
      <Separator heightX={1} />
      <Carousel<Tile>
        data={students.length < MAX_STUDENTS_LIMIT ? [...students, ADD_TILE] : students}
        keyExtractor={({ id }) => String(id)}
        itemWidth={4 * GUTTER}
        separatorWidth={2 * GUTTER}
        leftPadding={side}
        rightPadding={side}
        bounces={students.length > MAX_STUDENTS_LIMIT}
        renderItem={({ item }) =>
          isAddTile(item) ? (
            <AddTile onPress={() => open(CREATE_STUDENT_SCREEN, { isAddingSecondChild: true })} />
          ) : (
            <Student student={item} diameter={4 * GUTTER} onPress={() => showChild(item)} />
          )
        }
      />
    </FlexView>
  );
}

type Props = { student: StudentRecord; diameter: number; onPress: () => void };

/**
 * The diameter must equal the carousel's itemWidth. With a GUTTER of 16 it is 64, and the avatar
 * gets 64 - 2 * 1.5 = 61, which leaves room for a border on both sides. The name gains 12 on each
 * side, 88 in all; as tiles stand 32 apart, two long names still keep 8 between them.
 */
function Student({ student, diameter, onPress }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  return (
    <Pressable label="View Student" feedback onPress={onPress}>
      <View style={{ width: diameter }}>
        <View style={styles.centred}>
          <StudentAvatar student={student} size={diameter - 2 * 0.09375 * LAYOUT.GUTTER} borderColor={CLRS.BLACK} />
        </View>
        <Separator heightX={0.5} />
        {/* A name may reach into the gap on both sides. */}
        <View style={{ marginHorizontal: -0.75 * LAYOUT.GUTTER }}>
          <Text renderAs="cta2" align="center" numberOfLines={1}>
            {student.name}
          </Text>
        </View>
        <Text renderAs="body3" align="center">
          {gradeLabel(student.grade)}
        </Text>
      </View>
    </Pressable>
  );
}

function AddTile({ onPress }: { onPress: () => void }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // With a GUTTER of 16 the circle is 50 wide, its border of 1.5 included, and stands centred in a
  // box of 64, the size of a student's tile. A radius as large as the width is more than the half
  // that a full circle needs. The border uses the same factor, 0.09375, that Student takes off its
  // avatar.
  const circle = {
    width: 3.125 * GUTTER,
    height: 3.125 * GUTTER,
    borderRadius: 3.125 * GUTTER,
    borderWidth: 0.09375 * GUTTER,
    borderColor: CLRS.BLACK,
  };
  return (
    <Pressable label="Add Student" aria-label="Add child" feedback onPress={onPress}>
      <View style={[styles.centred, { width: 4 * GUTTER, height: 4 * GUTTER }]}>
        <View style={[styles.centred, circle]}>
          <RemoteImage
            {...SYSTEM_ICON_PLUS_IMG}
            {...getScaledImageByHeight(SYSTEM_ICON_PLUS_IMG, 1.5 * GUTTER)}
            tintColor={CLRS.BLACK}
            alt=""
          />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });

/*
 * Loads the stones of one category for a student and shows them in a grid of three columns where a
 * lit stone can be chosen. The list hands each stone to a cell together with the watched choice,
 * which comes from the caller. A cell reads the choice to learn whether it is selected and sets it
 * when pressed, so the list itself takes no part in a selection.
 */
import { StyleSheet, View } from 'react-native';
import { SmallFailure } from '../../../components/Failure';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { FlatListScreen } from '../../../components/screens/FlatListScreen';
import { Text } from '../../../components/Text';
import type { Id } from '../../../constants/records';
import { useResourceList } from '../../../hooks/useResource';
import { useWatched, type Watched } from '../../../hooks/useWatched';
import type { Stone } from '../../../store/resources/stoneCategoryExpansion';
import { toRGBA } from '../../../theme/toRGBA';
import { useTheme } from '../../../theme/useTheme';

/** Each cell asks for itself, so that a choice draws two of them again and not the bank. */
type Choice = Watched<Stone | undefined>;

/**
 * The choice belongs to the caller and should stay the same object between renders, since the
 * cells watch it.
 */
type Props = { studentId: Id; categoryId: Id; choice: Choice };

/** Every stone of a kind, asked for each time it is shown. */
export function Stones({ studentId, categoryId, choice }: Props) {
  const { GUTTER, DEVICE_HEIGHT } = useTheme().LAYOUT;
  // Until the stones arrive data is undefined and the list is given an empty array. The same load
  // serves as the list's refresh.
  const { resource, data, load } = useResourceList(
    'stoneCategoryExpansion',
    { studentId, category_id: categoryId },
    { reads: 'once' },
  );
  return (
    <View style={[styles.box, { height: 0.3 * DEVICE_HEIGHT }]}>
      <FlatListScreen
        resource={resource}
        onRefresh={load}
        FailureComponent={SmallFailure}
        getData={() => data ?? []}
        keyExtractor={({ name }) => name}
        numColumns={3}
        windowSize={9}
        contentContainerStyle={{ paddingTop: GUTTER / 2, paddingBottom: 1.5 * GUTTER }}
        renderItem={({ item }) => <StoneView stone={item} choice={choice} />}
      />
    </View>
  );
}

function StoneView({ stone, choice }: { stone: Stone; choice: Choice }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Compared by name because the first choice is a copy made from the category's last_achieved,
  // never the same object as the loaded stone. Names are the list's keys as well, so they must be
  // unique within a category.
  const isSelected = useWatched(choice, (chosen) => chosen?.name === stone.name);
  const isWon = stone.awarded_at !== undefined;
  // The first choice stays lit and pressable even if its loaded entry has no awarded_at.
  const isLit = isWon || isSelected;
  // The hex value comes without its #. When it is missing, or toRGBA gives nothing back, the cell
  // falls back to grey.
  const color = (alpha: number) => (stone.hex && toRGBA(`#${stone.hex}`, alpha)) || CLRS.GREY_1;
  // With a gutter of 16 a cell is 62 wide and has 12 of margin on each side, so a column takes 86
  // and the three together 258.
  const size = 4 * GUTTER - 2;
  // React Native counts the border inside width and height, so a thicker border on a lit cell
  // doesn't move its neighbours. The stone's own colour appears only once it is won: faintly in
  // the border, and more faintly behind it while selected.
  const cell = {
    width: size,
    height: size,
    borderRadius: GUTTER / 2,
    borderWidth: isLit ? 2 : 1,
    borderColor: isWon ? color(0.2) : CLRS.GREY_1,
    backgroundColor: isWon && isSelected ? color(0.1) : CLRS.WHITE,
  };
  // A press stores the whole stone, not just its name, because the modal takes the picture's url
  // from it. Stones that aren't lit are disabled and so can't become the choice.
  return (
    <Pressable
      label="stone"
      aria-label={stone.name}
      aria-selected={isSelected}
      disabled={!isLit}
      style={{ marginHorizontal: 0.75 * GUTTER, marginBottom: 0.75 * GUTTER }}
      onPress={() => choice.set(stone)}
    >
      <View style={[styles.cell, cell]}>
        {stone.reward_url ? (
          <RemoteImage
            url={stone.reward_url}
            width={3 * GUTTER}
            height={3 * GUTTER}
            resizeMode="contain"
            opacity={isLit ? 1 : 0.4}
            greyscale={!isLit}
            alt=""
          />
        ) : (
          <Text renderAs="body3" align="center" opacity={isLit ? 1 : 0.4}>
            {stone.name}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center' },
  cell: { alignItems: 'center', justifyContent: 'center' },
});

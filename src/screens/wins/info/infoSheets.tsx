/*
 * Builds four bottom sheets that explain rewards, from constant lists of rows. infoSheet turns a
 * title and a list into a component: it puts the rows into a Content of its own and hands that to
 * withBottomSheet, with the title as header. This happens once, while the module loads, so the
 * lists must stand above the exports. Sizes are read from the theme only when a sheet renders.
 */
import { View } from 'react-native';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { Text } from '../../../components/Text';
import {
  GOLD_COIN_IMG,
  SILVER_COIN_IMG,
  VALUE_PROP_ICON_DEZAROR_ICON_IMG,
  VALUE_PROP_ICON_JOURNEY_ICON_IMG,
  VALUE_PROP_ICON_REWARD_IMG,
  VALUE_PROP_ICON_SUCCESS_IMG,
  VALUE_PROP_ICON_WINS_INFO_POWER_ICON_IMG,
  VALUE_PROP_ICON_WINS_INFO_TYPES_ICON_IMG,
} from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { type InfoRow, InfoRows } from './InfoRows';

/**
 * The order of the entries is the order on the screen.
 */
const CHIPS: InfoRow[] = [
  [VALUE_PROP_ICON_SUCCESS_IMG, 4, 'Eligibility', 'Only Students enrolled in Tovalen Coding classes carn earn chips'],
  [VALUE_PROP_ICON_REWARD_IMG, 4, 'How to Earn', 'You earn chips with strong performance on coding activities'],
  [VALUE_PROP_ICON_JOURNEY_ICON_IMG, 3, '5 Types', 'EKA, DVI, CHATVA, ASHTA and ZODASA'],
  [VALUE_PROP_ICON_WINS_INFO_POWER_ICON_IMG, 3, 'Order of Power', 'EKA < DVI < CHATVA < ASHTA < ZODASA'],
];
const ELEMENTS: InfoRow[] = [
  [VALUE_PROP_ICON_SUCCESS_IMG, 4, 'Eligibility', 'Only Students enrolled in Tovalen Math classes carn earn elements'],
  [VALUE_PROP_ICON_REWARD_IMG, 4, 'How to Earn', 'You earn elements with strong performance on math worksheets'],
  [VALUE_PROP_ICON_JOURNEY_ICON_IMG, 3, '5 Types', "T'TRO, CUBO, OCTO, DOCA and COSA"],
  [VALUE_PROP_ICON_WINS_INFO_POWER_ICON_IMG, 3, 'Order of Power', "T'TRO < CUBO < OCTO < DOCA < COSA"],
];
const GEMS: InfoRow[] = [
  [
    VALUE_PROP_ICON_REWARD_IMG,
    4,
    'How to earn',
    'You earn a new math stone every time you level-up in a Num Dojo game',
  ],
  [VALUE_PROP_ICON_WINS_INFO_TYPES_ICON_IMG, 3, '5 types', 'COMPOSITES, PRIMES, SYMBOLS, SHAPES and SPECIALS'],
  [VALUE_PROP_ICON_WINS_INFO_POWER_ICON_IMG, 3, 'Order of Power', 'COMPOSITES < PRIMES < SYMBOLS < SHAPES < SPECIALS'],
];
const DEZAROR: InfoRow[] = [
  [VALUE_PROP_ICON_DEZAROR_ICON_IMG, 4, 'Dezaror', 'This contains all your earned gold and silver coins'],
  [GOLD_COIN_IMG, 3, 'Gold coins', 'Only students enrolled in Tovalen math or coding class can earn them'],
  [SILVER_COIN_IMG, 3, 'Silver coins', 'Any student can earn this by doing Num Dojo or Tables'],
];

/**
 * Call this at module level, not while rendering: each call makes a new Content, and React
 * remounts a component whose type has changed. Note is a component and not an element, so it is
 * rendered inside the sheet and can use hooks such as useTheme there. Without it nothing follows
 * the rows.
 */
function infoSheet(headerTitle: string, rows: InfoRow[], Note?: () => React.JSX.Element) {
  const Content = () => {
    const { GUTTER } = useTheme().LAYOUT;
    return (
      <View style={{ paddingBottom: 1.5 * GUTTER }}>
        <InfoRows rows={rows} />
        {Note && <Note />}
      </View>
    );
  };
  return withBottomSheet(Content, { headerTitle });
}

function ComingSoon() {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Depends on the theme, so it can't be a constant outside: a GUTTER of 16 gives a top margin of
  // 32 and a radius of 8.
  const box = { marginTop: 2 * GUTTER, marginHorizontal: GUTTER, padding: GUTTER, borderRadius: GUTTER / 2 };
  return (
    <View style={[box, { backgroundColor: CLRS.YELLOW_1, gap: GUTTER / 2 }]}>
      <Text renderAs="cta2" align="center">
        {'The fun way to spend your earnings is\n COMING SOON!'}
      </Text>
      <Text renderAs="body3" align="center">
        Till then, try and earn as many coins as you can!
      </Text>
    </View>
  );
}

export const ChipsRewardInfo = infoSheet('Chips', CHIPS);
export const ElementsRewardInfo = infoSheet('Elements', ELEMENTS);
export const GemsRewardInfo = infoSheet('Gems', GEMS);
export const DezarorRewardInfo = infoSheet('Dezaror', DEZAROR, ComingSoon);

/*
 * Draws one category of ticket issues as a dropdown with its subcategories as pressable rows. It
 * holds no open state of its own: the parent says whether it is open, and a press on the header
 * reports back which category should be open next. A press on a row reports the category and
 * subcategory as a pair.
 */
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dropdown } from '../../../components/dropdown/Dropdown';
import { Next } from '../../../components/marks';
import { Pressable } from '../../../components/Pressable';
import { Separator } from '../../../components/Separator';
import { SVGImage } from '../../../components/SVGImage';
import { uniqueKeys } from '../../../components/screens/keys';
import { Text } from '../../../components/Text';
import type { TicketIssue } from '../../../routes/params';
import { useTheme } from '../../../theme/useTheme';
import type { CategoryGroup } from '../categories';

type Props = {
  category: CategoryGroup;
  isOpen: boolean;
  /**
   * Called on a press of the header: a closed category passes its own name, an open one clears the
   * choice.
   */
  setOpenedCategory: (name: string) => void;
  onIssueSelect: (issue: TicketIssue) => void;
};

export const CategoryItem = memo(({ category, isOpen, setOpenedCategory, onIssueSelect }: Props) => {
  const { GUTTER } = useTheme().LAYOUT;
  const { name, subcategories } = category;
  // The names alone would not do as keys, since groupCategories keeps repeats: a category may hold
  // Late, Time, Late. The keys are matched to the rows by place, so both lists must keep the same
  // order.
  const keys = uniqueKeys(subcategories, (subcategory) => subcategory);
  return (
    <View style={{ paddingHorizontal: GUTTER }}>
      <Dropdown open={isOpen} onPress={() => setOpenedCategory(isOpen ? '' : name)} label="Issue Selection Dropdown">
        <View style={{ padding: GUTTER }}>
          <Text renderAs="body1Medium" numberOfLines={1}>
            {name}
          </Text>
        </View>
        <View style={{ paddingTop: GUTTER / 2, paddingBottom: GUTTER / 2 }}>
          {subcategories.map((subcategory, place) => (
            <Fragment key={keys[place]}>
              {place > 0 && <Separator height={1} color="GREY_3" style={{ marginLeft: GUTTER }} />}
              <SubCategory category={name} subcategory={subcategory} onIssueSelect={onIssueSelect} />
            </Fragment>
          ))}
        </View>
      </Dropdown>
    </View>
  );
});

type SubCategoryProps = TicketIssue & Pick<Props, 'onIssueSelect'>;

/**
 * The row carries its category's name along, because a subcategory's text may also occur under
 * another category and would not identify the issue.
 */
function SubCategory({ category, subcategory, onIssueSelect }: SubCategoryProps) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <Pressable feedback onPress={() => onIssueSelect({ category, subcategory })}>
      <View style={[styles.row, { padding: GUTTER, gap: GUTTER }]}>
        <Text renderAs="body1" numberOfLines={1} style={styles.name}>
          {subcategory}
        </Text>
        <SVGImage SVGComponent={Next} height={0.75 * GUTTER} fill={CLRS.BLUE_5} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, name: { flex: 1 } });

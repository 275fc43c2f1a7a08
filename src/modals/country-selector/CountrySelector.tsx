/*
 * Shows a searchable list of countries in a bottom sheet and hands the chosen id back through a
 * data pipe. The route brings the id selected so far and the uuid of the pipe. Typed text goes
 * through getFilteredCountries on every render, and the result, dividers included while the field
 * is empty, feeds the list. A press on a row marks it, writes its id to the pipe and closes the
 * sheet.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { SheetList } from '../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { FlexView } from '../../components/FlexView';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import type { CountryOption } from '../../constants/countries';
import { useDataPipe } from '../../hooks/useDataPipe';
import { SEARCH_IMG } from '../../img';
import type { COUNTRY_SELECTOR_BSHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByWidth } from '../../utils/sizes';
import { CountryItem } from './CountryItem';
import { getFilteredCountries, isDivider } from './countries';

function Countries({ route, closeBottomSheet }: BottomSheetProps<typeof COUNTRY_SELECTOR_BSHEET>) {
  const { countryId, uuid } = route.params;
  const { update } = useDataPipe({ uuid });
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_HEIGHT } = LAYOUT;
  const list = useRef<FlashListRef<CountryOption>>(null);
  // A local copy, which starts from the route and moves the mark at once on a press. A later
  // change of the route's countryId would not reach it.
  const [selectedId, select] = useState(countryId);
  const [text, setText] = useState('');

  const search = (typed: string) => {
    setText(typed);
    // Every change of the text starts again at the top. Otherwise somebody who had scrolled far
    // down could be left away from the first matches. The ref is null until the list is mounted,
    // hence the `?.`.
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  // The pipe carries the id alone, so whoever reads it has to look up the name and the dial code.
  const handleCountrySelect = ({ id }: CountryOption) => {
    select(id);
    update(id);
    closeBottomSheet();
  };

  // `extraData` is needed because the mark depends on selectedId, which is no part of `data`:
  // without it the list could keep showing old rows. The item types keep a recycled divider from
  // being reused as a country row.
  return (
    // As high as the sheet may be, also with few results: it stands still while somebody types.
    <FlexView height={DEVICE_HEIGHT} style={{ flexShrink: 1 }}>
      <FlexView gutterX={1}>
        <TextInput
          label="Search"
          value={text}
          onChangeText={search}
          autoCorrect={false}
          paddingLeft={3 * GUTTER}
          siblingPosition="left"
          renderSibling={({ borderColorName }) => (
            <RemoteImage
              {...SEARCH_IMG}
              {...getScaledImageByWidth(SEARCH_IMG, 1.5 * GUTTER)}
              tintColor={CLRS[borderColorName]}
              alt=""
            />
          )}
        />
      </FlexView>
      <Separator heightX={1} />
      <SheetList
        ref={list}
        data={getFilteredCountries(text)}
        extraData={selectedId}
        keyExtractor={({ id }) => id}
        getItemType={(entry) => (isDivider(entry) ? 'divider' : 'country')}
        renderItem={({ item }) =>
          isDivider(item) ? (
            <Divider />
          ) : (
            <CountryItem country={item} selected={item.id === selectedId} onSelect={handleCountrySelect} />
          )
        }
        keyboardShouldPersistTaps="always"
        maintainVisibleContentPosition={{ disabled: true }}
        ListEmptyComponent={NoResults}
      />
    </FlexView>
  );
}

const Divider = () => (
  <FlexView gapX={0.5} gutterX={1}>
    <Separator color="GREY_2" />
  </FlexView>
);

/**
 * Shown when the filter leaves nothing, as for "+91", since codes are held without their plus. It
 * is as high as one country row.
 */
const NoResults = () => (
  <FlexView height={2.25 * useTheme().LAYOUT.GUTTER} gutterX={2.25} justifyContent="center">
    <Text renderAs="body1">No results found!</Text>
  </FlexView>
);

export const CountrySelector = withBottomSheet(Countries, {
  headerTitle: 'Select your country',
  contentScrollable: true,
});

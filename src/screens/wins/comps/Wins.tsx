/*
 * Picks the component that draws one list item, switching on the item's type. Separators are drawn
 * here as a plain coloured strip, and the other known types are passed on to their row components.
 */
import { PixelRatio, View } from 'react-native';
import { useTheme } from '../../../theme/useTheme';
import type { WinsItem } from '../winsItems';
import { Belts } from './Belts';
import { Header } from './Header';
import { Chips, Elements } from './RewardTile';
import { Stones } from './StonesView';

/** One row of the tab. */
export function Wins({ item }: { item: WinsItem }) {
  const { LAYOUT, CLRS } = useTheme();
  switch (item.type) {
    case 'separator': {
      const height = PixelRatio.roundToNearestPixel(item.heightX * LAYOUT.GUTTER);
      return <View style={{ height, backgroundColor: CLRS[item.background] }} />;
    }
    case 'title':
      return <Header {...item} />;
    // The whole item is spread because Stones needs heightX as well as data; the three rows below
    // take only data.
    case 'stones':
      return <Stones {...item} />;
    case 'belt':
      return <Belts data={item.data} />;
    case 'elements':
      return <Elements data={item.data} />;
    case 'chips':
      return <Chips data={item.data} />;
    // A type without a case of its own leaves an empty place in the list instead of throwing.
    default:
      return null;
  }
}

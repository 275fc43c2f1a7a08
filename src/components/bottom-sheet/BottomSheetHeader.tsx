/*
 * Shows a sheet's title as a heading, below an empty strip as high as the drag handle that the
 * sheet lays over it.
 */
import type { ComponentProps } from 'react';
import { useTheme } from '../../theme/useTheme';
import { FlexView } from '../FlexView';
import { Separator } from '../Separator';
import { Text } from '../Text';

type Props = Omit<ComponentProps<typeof Text>, 'renderAs' | 'children'> & { title: string };

/**
 * `renderAs` follows `rest` and stays fixed, while the role can be replaced; a long title is cut
 * after one line unless `numberOfLines` allows more.
 */
export function BottomSheetHeader({ title, numberOfLines = 1, ...rest }: Props) {
  const { BOTTOM_SHEET_DRAG_HANDLER_HEIGHT } = useTheme().LAYOUT;
  return (
    <FlexView gutterX={1}>
      <Separator height={BOTTOM_SHEET_DRAG_HANDLER_HEIGHT} />
      <Text role="heading" {...rest} renderAs="h4" numberOfLines={numberOfLines}>
        {title}
      </Text>
      <Separator heightX={1} />
    </FlexView>
  );
}

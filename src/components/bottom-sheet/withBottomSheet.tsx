import type { ComponentType, FunctionComponent } from 'react';
import { BottomSheet, type BottomSheetOptions, type BottomSheetProps } from './BottomSheet';

/** Makes a route of the root stack out of a sheet's content. */
export function withBottomSheet<Props extends object>(
  Component: ComponentType<Props>,
  options: BottomSheetOptions = {},
): FunctionComponent<Omit<Props, 'closeBottomSheet'>> {
  const Content = Component as unknown as ComponentType<BottomSheetProps>;
  return function WithBottomSheet(props) {
    return <BottomSheet Component={Content} {...options} {...(props as unknown as BottomSheetProps)} />;
  };
}

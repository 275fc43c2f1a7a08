import type { ComponentType } from 'react';
import { BottomSheet, type BottomSheetOptions, type BottomSheetProps } from './BottomSheet';

/** Makes a route of the root stack out of a sheet's content. */
export function withBottomSheet<Props extends Partial<BottomSheetProps>>(
  Component: ComponentType<Props>,
  options: BottomSheetOptions = {},
) {
  return function WithBottomSheet(props: Omit<BottomSheetProps, 'closeBottomSheet'>) {
    return <BottomSheet Component={Component as ComponentType<BottomSheetProps>} {...options} {...props} />;
  };
}

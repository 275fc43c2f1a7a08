import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** A PNG picture of the view as a file's address; the view may lie in a parent that can't be seen. */
export type Capture = (view: RefObject<ComponentRef<typeof View> | null>) => Promise<string>;

import { StatusBar as Native } from 'react-native';
import type { StatusBarProps } from './StatusBar.types';

/** Screens draw beneath the bar: both systems leave it clear. */
export const StatusBar = ({ content, hidden }: StatusBarProps) => (
  <Native barStyle={`${content}-content`} hidden={hidden} />
);

import type { ReactNode } from 'react';
import { Frame, type FrameProps } from './comps/Frame';

type Props = FrameProps & {
  /** Called only while there is something to show. */
  renderScreen: () => ReactNode;
};

/** A screen that doesn't scroll. */
export const SimpleScreen = ({ renderScreen, ...frame }: Props) => <Frame {...frame} renderBody={renderScreen} />;

import type { ReactNode } from 'react';
import { Drawn } from './comps/Drawn';
import { Frame, type FrameProps } from './comps/Frame';

type Props = FrameProps & {
  /** Called only while there is something to show. */
  renderScreen: () => ReactNode;
};

/** A screen that doesn't scroll. */
export const SimpleScreen = ({ renderScreen, ...frame }: Props) => (
  <Frame {...frame} renderBody={() => <Drawn render={renderScreen} />} />
);

type Props = {
  /** It stands above the tabs, not at the screen's end. */
  homeTabs?: boolean;
  /** How much of the screen's end it covers. */
  onHeightChange?: (height: number) => void;
};

/** The way to a free class, for children without live classes. */
export const DemoStatusBar = (_: Props) => null;

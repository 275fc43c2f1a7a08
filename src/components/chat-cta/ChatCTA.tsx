type Props = {
  /** "secondary" is a row, not the round button. */
  renderAs?: 'primary' | 'secondary';
  /** The round button stands above the bar that covers the screen's end. */
  demoBarHeight?: number;
};

/** The way to the teacher's chat, for families who have one. */
export const ChatCTA = (_: Props) => null;

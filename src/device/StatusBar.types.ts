/** The colour of the status bar's clock and signs. The bar shown last decides, until it goes away. */
export type StatusBarProps = { content: 'light' | 'dark'; hidden?: boolean };

import type { ComponentType } from 'react';

/** One section of a long page; its gaps are in gutters. */
export type SectionItem = {
  id: string;
  // biome-ignore lint/suspicious/noExplicitAny: each section has properties of its own, which stand beside it here.
  Component: ComponentType<any>;
  marginTopX?: number;
  marginBottomX?: number;
  /** Moves while it is in view, and is told so. */
  plays?: boolean;
  props: object;
};

type Gaps = Pick<SectionItem, 'marginTopX' | 'marginBottomX'>;

export const section = <Props extends object>(
  id: string,
  Component: ComponentType<Props>,
  props: Props,
  gaps: Gaps = {},
): SectionItem => ({ id, Component, props, ...gaps });

export const playingSection = <Props extends object>(
  id: string,
  Component: ComponentType<Props & { isInViewport: boolean }>,
  props: Props,
  gaps: Gaps = {},
): SectionItem => ({ id, Component, props, plays: true, ...gaps });

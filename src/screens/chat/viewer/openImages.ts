import { createContext, use } from 'react';

export type ShownImages = {
  images: string[];
  /** Marked as homework. */
  isHWImage?: boolean;
  /** Stands below the pictures. */
  content?: string;
  background?: 'WHITE';
};

/** Rows are used again for others: what one of them opens belongs to the chat. */
export const OpenImages = createContext<(shown: ShownImages) => void>(() => {});

export const useOpenImages = () => use(OpenImages);

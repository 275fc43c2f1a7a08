/** What shows below the end of a page while somebody pulls it further up than it goes. */
export type BelowEndProps = { height: number; color: string };

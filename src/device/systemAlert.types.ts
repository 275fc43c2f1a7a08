/** The system's own box with a title and "OK". */
export type SystemAlert = (title: string) => void;

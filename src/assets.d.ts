/**
 * Gives types to imports TypeScript can't read: pictures, fonts and sounds arrive as React
 * Native's asset numbers, and react-native-web offers just the two exports named here.
 */
declare module '*.png' {
  const source: number;
  export default source;
}
declare module '*.ttf' {
  const source: number;
  export default source;
}
declare module '*.mp3' {
  const source: number;
  export default source;
}
declare module '*.wav' {
  const source: number;
  export default source;
}

declare module 'react-native-web' {
  export function unstable_createElement(type: string, props: object): import('react').ReactElement;
  export const InteractionManager: { setDeadline(milliseconds: number): void };
}

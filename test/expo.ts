// In place of the package 'expo': its own entry loads parts by require(), which Vitest leaves to Node.
export * from 'expo-modules-core';
export { useEvent, useEventListener } from '../node_modules/expo/build/hooks/useEvent';

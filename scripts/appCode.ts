import { transformAsync } from '@babel/core';

/** The build leaves alone what the compiler can't read, and that is drawn each time: here it fails. */
const COMPILER = ['babel-plugin-react-compiler', { panicThreshold: 'all_errors' }];

/** Components, and the files that hold hooks. */
export const isDrawn = (path: string, code: string) =>
  path.endsWith('.tsx') || (path.endsWith('.ts') && /\bfunction use[A-Z]|\buse[A-Z]\w* = /.test(code));

/** What the app's build does to its code: the React Compiler, and Reanimated's worklets. */
export const builtCode = (path: string, code: string) =>
  transformAsync(code, {
    filename: path,
    babelrc: false,
    configFile: false,
    sourceMaps: true,
    parserOpts: { plugins: ['typescript', ...(path.endsWith('x') ? (['jsx'] as const) : [])] },
    plugins: [...(isDrawn(path, code) ? [COMPILER] : []), 'react-native-worklets/plugin'],
  });

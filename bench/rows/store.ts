import { type InlineConfig, runnerImport } from 'vite';
import { settingsText } from '../../scripts/settings.ts';
import type { Row } from '../bench.ts';

const ROUNDS = 201;
const ANSWERS_PER_ROUND = 500;

const config = {
  configFile: false,
  logLevel: 'warn',
  define: { __DEV__: 'false', 'process.env.EXPO_PUBLIC_SETTINGS': JSON.stringify(settingsText('local')) },
  resolve: { extensions: ['.web.ts', '.ts', '.js', '.json'] },
} satisfies InlineConfig;

/** The app's own store, run here. */
async function load() {
  process.env.NODE_ENV = 'production';
  const from = async <T>(path: string) => (await runnerImport<T>(path, config)).module;
  const { createStore } = await from<typeof import('../../src/store/createStore.ts')>('./src/store/createStore.ts');
  const { ACTIONS } = await from<typeof import('../../src/store/resources/students.ts')>(
    './src/store/resources/students.ts',
  );
  const { itemEntry } = await from<typeof import('../../src/store/requests/reducer.ts')>(
    './src/store/requests/reducer.ts',
  );

  return (records: number) => {
    const { dispatch } = createStore();
    const answer = (n: number) => {
      const meta = itemEntry(`st-${n % records}`, { with_products: true });
      dispatch({ type: ACTIONS.GET, meta });
      dispatch({ type: ACTIONS.GET_SUCCESS, payload: { value: { id: n, name: 'Asha' }, code: 200 }, meta });
    };
    for (let n = 0; n < records; n++) answer(n);
    return { answer, times: [] as number[] };
  };
}
let store: ReturnType<typeof load> | undefined;

const median = (times: number[]) => times.sort((one, other) => one - other)[times.length >> 1] ?? Number.NaN;

export const rows: Row[] = [
  {
    name: 'What an answer costs more among 10,000 records than among 10',
    aim: 10,
    unit: '%',
    async measure() {
      store ??= load();
      const storeOf = await store;
      const few = storeOf(10);
      const many = storeOf(10_000);
      for (let round = 0; round < ROUNDS; round++)
        for (const { answer, times } of [few, many]) {
          const start = performance.now();
          for (let n = 0; n < ANSWERS_PER_ROUND; n++) answer(round * 7 + n);
          times.push(performance.now() - start);
        }
      return (median(many.times) / median(few.times) - 1) * 100;
    },
  },
];

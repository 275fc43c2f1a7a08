/*
 * Builds the files under src that isDrawn picks, and fails with a list of those that builtCode
 * rejects.
 */
import { globSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { builtCode, isDrawn } from './appCode';

test('the compiler can read every component and hook, also those that no other test draws', {
  timeout: 600_000,
}, async () => {
  const unread: string[] = [];
  for (const path of globSync('src/**/*.{ts,tsx}', { exclude: ['**/*.test.*', '**/*.d.ts'] })) {
    const code = readFileSync(path, 'utf8');
    // Caught file by file, so that one run names them all.
    if (isDrawn(path, code)) await builtCode(path, code).catch(({ message }) => unread.push(`${path}: ${message}`));
  }
  expect(unread).toEqual([]);
});

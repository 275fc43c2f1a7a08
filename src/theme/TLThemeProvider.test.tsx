import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { Theme } from './getTheme';
import { TLThemeProvider } from './TLThemeProvider';
import { useTheme } from './useTheme';

const layouts = vi.hoisted(() => [] as ((height: number) => void)[]);
vi.mock('react-native', async (original) => {
  const native = await original<typeof import('react-native')>();
  const View = ({ onLayout, ...props }: React.ComponentProps<typeof native.View>) => {
    if (onLayout)
      layouts.push((height) => onLayout({ nativeEvent: { layout: { height } } } as Parameters<typeof onLayout>[0]));
    return <native.View {...props} />;
  };
  return { ...native, View };
});

function Reader({ seen }: { seen: Set<Theme> }) {
  seen.add(useTheme());
  return null;
}

test('the theme takes the height of the root view once, and ignores an empty first layout', () => {
  const seen = new Set<Theme>();
  const app = (
    <TLThemeProvider>
      <Reader seen={seen} />
    </TLThemeProvider>
  );
  const { rerender } = render(app);
  const heights = () => [...seen].map((theme) => theme.LAYOUT.DEVICE_HEIGHT);
  const [start] = heights();
  const layOut = (height: number) => act(() => layouts.at(-1)?.(height));

  rerender(app);
  layOut(0);
  expect(heights()).toEqual([start]);
  layOut(700);
  layOut(400);
  expect(heights()).toEqual([start, 700]);
});

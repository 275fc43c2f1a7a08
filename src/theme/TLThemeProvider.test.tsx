import { act, render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { Theme } from './getTheme';
import { TLThemeProvider } from './TLThemeProvider';
import { useTheme } from './useTheme';

type Listener = ComponentProps<typeof View>['onLayout'];
const root = vi.hoisted(() => ({ onLayout: undefined as Listener }));
vi.mock('react-native', async (original) => {
  const native = await original<typeof import('react-native')>();
  return {
    ...native,
    View({ onLayout, ...props }: ComponentProps<typeof View>) {
      root.onLayout = onLayout;
      return <native.View {...props} />;
    },
  };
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
  const layOut = (height: number) =>
    act(() => root.onLayout?.({ nativeEvent: { layout: { height } } } as LayoutChangeEvent));

  rerender(app);
  layOut(0);
  expect(heights()).toEqual([start]);
  layOut(700);
  layOut(400);
  expect(heights()).toEqual([start, 700]);
});

/*
 * Holds the looks that the game screens share: colours by theme, the drawn background, the frame,
 * the bar with the cross, buttons and notices. A screen wraps its content in Frame, which lays
 * Scene behind it and keeps clear of the insets. The components have no state; what a press does
 * is up to the caller. Colours on the background come from groundOf, so a new theme needs its
 * entry there.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import type { Theme } from './questions';
import { Text } from './Text';
import type { Insets } from './types';

/**
 * The bold cut is a font family of its own, so styles name it instead of setting a weight.
 */
export const BOLD = 'Athletics-Bold';
/**
 * Shared by the tiles and the typed field, so that right and wrong look the same in both.
 */
export const RIGHT = '#3DD771';
export const WRONG = '#FF7E3B';
/** On a tablet the games stay as narrow as hands are. */
export const COLUMN = { width: '100%', maxWidth: 560, alignSelf: 'center' } as const;

/**
 * The first colour fills the background, face is a tile before it is picked or judged, and ink is
 * for what stands directly on the background.
 */
const GROUNDS: Record<Theme, { sky: string; face: string; ink: string }> = {
  sky: { sky: '#1D1B33', face: '#433B6B', ink: '#FFFFFF' },
  terminal: { sky: '#10241C', face: '#1F4A39', ink: '#71DF96' },
  mountain: { sky: '#FFB27A', face: '#FFFFFF', ink: '#2B2B2B' },
  'plain-mountain': { sky: '#8DD5F1', face: '#FFFFFF', ink: '#2B2B2B' },
  field: { sky: '#0C6B3C', face: '#FFFFFF', ink: '#FFFFFF' },
};
/**
 * readGame takes the theme from the service without checking it, so an unknown name can arrive
 * despite the type. It gets the colours of 'sky', though Scene draws no stars for it.
 */
export const groundOf = (theme: Theme) => GROUNDS[theme] ?? GROUNDS.sky;

/**
 * The ridge behind comes first, the one in front second.
 */
const RIDGES = {
  mountain: ['#E8734A', '#A6433A'],
  'plain-mountain': ['#52A8D9', '#0A80D5'],
} as const;

/**
 * Worked out instead of random, so the stars stay in place from one start to the next and their
 * positions can serve as keys. Star 3 is at x 111 % 100 = 11 and y 213 % 200 = 13; the radii go
 * round 0.3, 0.55 and 0.8.
 */
const STARS = Array.from({ length: 40 }, (_, i) => ({ x: (i * 37) % 100, y: (i * 71) % 200, r: 0.3 + (i % 3) / 4 }));
/**
 * One line every 5 units from 0 to 195, which fills the height of 200 in the viewBox.
 */
const LINES = Array.from({ length: 40 }, (_, i) => `M0 ${5 * i}H100`);

/**
 * Nine thin triangles from a point just above the upper edge. Their middles are 22.5 degrees
 * apart, from 0 to 180, and since y grows downwards they fan out below it. Ray 4 points straight
 * down and ends near y 229, beyond the lower edge.
 */
const RAYS = Array.from({ length: 9 }, (_, i) => {
  const at = (turn: number) => `${50 + 240 * Math.cos(turn)} ${-10 + 240 * Math.sin(turn)}`;
  return `M50 -10L${at((i * Math.PI) / 8 - 0.1)}L${at((i * Math.PI) / 8 + 0.1)}Z`;
});

/** Behind the game: stars, a screen's lines, mountains, or a field in the sun. */
export function Scene({ theme }: { theme: Theme }) {
  const { sky } = groundOf(theme);
  // Naming both themes lets TypeScript accept the index into RIDGES; the others have no ridge.
  const ridge = theme === 'mountain' || theme === 'plain-mountain' ? RIDGES[theme] : null;
  // With slice the drawing covers the whole screen and what is too much is cut off. YMax keeps its
  // lower edge in view, so the mountains stand on the ground whatever the screen's shape.
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: sky }]} aria-hidden>
      <Svg width="100%" height="100%" viewBox="0 0 100 200" preserveAspectRatio="xMidYMax slice">
        {theme === 'sky' &&
          STARS.map(({ x, y, r }) => <Circle key={`${x} ${y}`} cx={x} cy={y} r={r} fill="#FFFFFF" opacity={0.7} />)}
        {theme === 'terminal' && LINES.map((line) => <Path key={line} d={line} stroke="#1A3A2D" strokeWidth={0.6} />)}
        {theme === 'field' && RAYS.map((ray) => <Path key={ray} d={ray} fill="#107A46" />)}
        {ridge && (
          <>
            <Path d="M-10 200V150L18 112L40 146L66 96L92 140L110 120V200Z" fill={ridge[0]} />
            <Path d="M-10 200V172L24 146L52 174L82 150L110 176V200Z" fill={ridge[1]} />
          </>
        )}
      </Svg>
    </View>
  );
}

/** The whole screen, clear of the phone's own bars. */
export const Frame = ({ theme, insets, children }: { theme: Theme; insets: Insets; children: ReactNode }) => (
  <View style={[styles.fill, { paddingTop: insets.top + 8, paddingBottom: insets.bottom + 12 }]}>
    <Scene theme={theme} />
    {children}
  </View>
);

/**
 * The label is what a screen reader says for the cross.
 */
type BarProps = { color: string; label?: string; onLeave: () => void; children?: ReactNode };

/** The way out, and what stands beside it. */
export const Bar = ({ color, label = 'Leave the game', onLeave, children }: BarProps) => (
  <View style={styles.bar}>
    <Pressable role="button" aria-label={label} hitSlop={12} onPress={onLeave}>
      <Text style={[styles.cross, { color }]}>✕</Text>
    </Pressable>
    {children}
  </View>
);

type ButtonProps = { label: string; onPress: () => void; quiet?: boolean; disabled?: boolean };

/**
 * Being disabled wins over being pressed: the opacity is 0.4 in that case, else 0.7 under a
 * finger.
 */
export const GameButton = ({ label, onPress, quiet = false, disabled = false }: ButtonProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.button, quiet && styles.quiet, { opacity: disabled ? 0.4 : pressed ? 0.7 : 1 }]}
  >
    <Text style={styles.buttonText}>{label}</Text>
  </Pressable>
);

/** A card over the game. */
export const Notice = ({ title, text, children }: { title: string; text?: string; children?: ReactNode }) => (
  <View style={styles.shade}>
    <View style={styles.notice} aria-modal accessibilityViewIsModal>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {text && <Text style={styles.text}>{text}</Text>}
      {children}
    </View>
  </View>
);

/** The time has run out before the first answer: nothing is handed in. */
export const Late = ({ onAgain }: { onAgain: () => void }) => (
  <Notice title="Time’s up!" text={'There was no answer yet.\nHave another go.'}>
    <GameButton label="Try again" onPress={onAgain} />
  </Notice>
);

/**
 * The shade fills its parent without regard to the padding there, so a Notice placed directly in
 * Frame covers the screen up to its edges.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 20, minHeight: 44 },
  cross: { fontSize: 26, lineHeight: 32, width: 32 },
  button: {
    minHeight: 48,
    paddingHorizontal: 24,
    borderRadius: 24,
    justifyContent: 'center',
    backgroundColor: '#FFBA07',
  },
  quiet: { backgroundColor: '#E0E0E0' },
  buttonText: { fontFamily: BOLD, fontSize: 17, color: '#2B2B2B', textAlign: 'center' },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  notice: { ...COLUMN, gap: 16, padding: 24, borderRadius: 20, backgroundColor: '#FFFFFF' },
  title: { fontFamily: BOLD, fontSize: 22, color: '#2B2B2B', textAlign: 'center' },
  text: { fontFamily: 'Athletics-Regular', fontSize: 16, lineHeight: 22, color: '#2B2B2B', textAlign: 'center' },
});

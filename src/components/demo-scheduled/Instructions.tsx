/*
 * Tells the family how to join the class: the link, the login if there is one, the address the
 * details were sent to, and three tips about the device. The login comes in as a prop, while the
 * email is read from the store. Everything is shown as text inside one bubble.
 */
import { StyleSheet, View } from 'react-native';
import { CLASS_PLATFORM_HOST } from '../../constants/config';
import { useAppSelector } from '../../store/hooks';
import { useTheme } from '../../theme/useTheme';
import { Text } from '../older/Text';
import { Separator } from '../Separator';
import { SVGImage } from '../SVGImage';
import { Bubble } from './Bubble';
import { Browser, Microphone, NoPhone } from './drawings';

/**
 * `as const` keeps the colour names literal, so that they can index the theme's colours. The text
 * serves as the key in the list, so no two tips may share it.
 */
const TIPS = [
  { text: 'Test your mic & camera.', icon: Microphone, color: 'FROSTED_MINT' },
  { text: 'Use Google Chrome browser only.', icon: Browser, color: 'LAVENDER_MAUVE_LIGHT' },
  { text: 'Don’t use Phone or Tablet.', icon: NoPhone, color: 'SKY_XXLIGHT' },
] as const;

/** How to get into the class. The login is the service's choice; no log may hear of it. */
export function Instructions({ username }: { username?: string }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const email = useAppSelector(({ auth }) => auth.email);
  // Side of the circle behind a tip's icon. With a gutter of 16 it is 40, and the icon is 20 high,
  // half of it.
  const size = 2.5 * GUTTER;
  return (
    <Bubble>
      <Text weight="medium">Login now using the details given below from a laptop/desktop.</Text>
      <Separator heightX={0.75} />
      <Detail name="Link:" value={CLASS_PLATFORM_HOST} />
      {username && (
        <>
          <Detail name="Username:" value={username} />
          <Detail name="Password:" value={username} />
        </>
      )}
      <Separator heightX={0.5} />
      <Text>
        {'Details have also been sent to '}
        <Text weight="bold">{email}</Text>
      </Text>
      <Separator heightX={1} />
      <View style={{ gap: 0.75 * GUTTER }}>
        {TIPS.map(({ text, icon, color }) => (
          <View key={text} style={[styles.row, { gap: GUTTER }]}>
            <View
              style={[
                styles.circle,
                { width: size, height: size, borderRadius: size / 2, backgroundColor: COLORS[color] },
              ]}
            >
              <SVGImage SVGComponent={icon} height={1.25 * GUTTER} fill="none" stroke={COLORS.TEXT_REGULAR} />
            </View>
            <Text style={styles.rest}>{text}</Text>
          </View>
        ))}
      </View>
    </Bubble>
  );
}

/**
 * The space belongs to the name's own string, because JSX drops the line break between the two
 * inner texts and they would run together.
 */
const Detail = ({ name, value }: { name: string; value: string }) => (
  <Text>
    <Text size="small" renderAs="light">{`${name} `}</Text>
    <Text weight="bold">{value}</Text>
  </Text>
);

/**
 * `rest` gives a tip the width beside its circle, so that long text wraps instead of running out
 * of the bubble.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
  circle: { alignItems: 'center', justifyContent: 'center' },
});

/*
 * Holds the building blocks of the cards of a day. A pressable shell supplies the border, the
 * background and the press, while the normal and iconic sections are contents to put inside it;
 * classes get a flat box that can't be pressed. The contents share one row layout, an icon on the
 * left and text on the right, so cards of different kinds line up.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { RectangleButton } from '../../../components/press-depth/RectangleButton';
import type { IconRef } from '../../../routes/params';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { TimelineIcon } from '../icons/IconComponents';
import type { TimelineClassEntry } from '../records/types';

/**
 * The colours are optional and fall back to a plain white card, while a press handler is required:
 * what can't be pressed belongs in SimpleSection.
 */
type SectionProps = {
  borderColor?: string;
  color?: string;
  onPress: () => void;
  children: ReactNode;
};

/** A card that sinks under the finger, and acts once it is up again. Analytics hears nothing of what a child did. */
export const Section = ({ borderColor = COLORS.BG_GHOST, color = COLORS.WHITE, ...rest }: SectionProps) => (
  <RectangleButton {...rest} label="" bgColors={[borderColor, color]} />
);

/**
 * The row that the sections share. An icon that is absent or unknown draws nothing, and the text
 * then takes the whole width.
 */
function Inside({ icon, children }: { icon?: IconRef; children: ReactNode }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, { padding: 0.75 * GUTTER, gap: 0.75 * GUTTER }]}>
      <TimelineIcon icon={icon} />
      <View style={styles.text}>{children}</View>
    </View>
  );
}

type NormalProps = {
  title: string;
  subTitle?: string;
  mainIcon?: IconRef;
  textColor?: string;
  subTitleColor?: string;
};

/**
 * Both text colours default to white, which suits the coloured achievement cards. On a white card
 * the caller has to pass darker ones, as the timeline entry does.
 */
export const NormalSection = ({
  title,
  subTitle,
  mainIcon,
  textColor = COLORS.WHITE,
  subTitleColor = COLORS.WHITE,
}: NormalProps) => (
  <Inside icon={mainIcon}>
    <Text weight="bold" color={textColor} numberOfLines={1}>
      {title}
    </Text>
    {subTitle !== '' && <Text color={subTitleColor}>{subTitle}</Text>}
  </Inside>
);

type IconicProps = { title: string; icons: readonly IconRef[]; mainIcon?: IconRef };

/**
 * Shows what was done as a row of status icons under a light title, where the normal section has a
 * subtitle.
 */
export const IconicSection = ({ title, icons, mainIcon }: IconicProps) => (
  <Inside icon={mainIcon}>
    <Text color={COLORS.GRAY_LIGHT} numberOfLines={1}>
      {title}
    </Text>
    <IconsRow icons={icons} />
  </Inside>
);

/**
 * The icons wrap onto further lines when a day holds more than fit in one, which is why the row
 * gap is set beside the column gap.
 */
function IconsRow({ icons }: { icons: readonly IconRef[] }) {
  const { GUTTER, GAP } = useTheme().LAYOUT;
  return (
    <View style={[styles.icons, { columnGap: GUTTER / 2, rowGap: GUTTER / 3, marginVertical: GAP / 4 }]}>
      {icons.map((icon, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they come and go together.
        <TimelineIcon key={place} icon={icon} />
      ))}
    </View>
  );
}

/** A class, or that nothing happened: nothing to press. */
export function SimpleSection({ title, subTitle, mainIcon, noActivity = false }: TimelineClassEntry) {
  const { GUTTER } = useTheme().LAYOUT;
  // A day without activity differs from a class in two ways: a grey background here and half
  // opacity on the whole box, icon and text included.
  const backgroundColor = noActivity ? COLORS.BG_CLOUD : COLORS.HEART_XXLIGHT;
  return (
    <View style={[{ borderRadius: GUTTER, backgroundColor }, noActivity && styles.quiet]}>
      <Inside icon={mainIcon}>
        <Text weight="bold" numberOfLines={1}>
          {title}
        </Text>
        {subTitle && <Text size="small">{subTitle}</Text>}
      </Inside>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  quiet: { opacity: 0.5 },
});

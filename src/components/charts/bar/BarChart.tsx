/*
 * Draws up to five bars in an SVG and lays plain pressable views over them. The sizes follow from
 * the container's width and the gutter; getBarsData turns them and the data into finished
 * positions, which the drawing, the press targets and the slider share. Selection belongs to the
 * caller: a press starts the slider's glide and reports the id, and the new selectedBarId comes
 * back as a prop.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg from 'react-native-svg';
import type { ColorName } from '../../../theme/clrs';
import { useTheme } from '../../../theme/useTheme';
import { Pressable } from '../../Pressable';
import { linearScale } from '../linearScale';
import { type BarFonts, Bars } from './Bars';
import { Grid, type GridConfig } from './Grid';
import { type BarLayout, type BarRecord, type ChartTheme, getBarsData } from './getBarsData';
import { Slider } from './Slider';

type Props = {
  /** At most five: there are five slots, whatever the data. */
  data: readonly BarRecord[];
  /**
   * The minimum maps to height 0 and the maximum to the full plot: with [0, 100] and a plot 180
   * high, a value of 50 gives a bar of 90.
   */
  valueBoundaries: readonly [min: number, max: number];
  grid?: GridConfig;
  bar?: Partial<BarFonts> & { barRadius?: number };
  /** Side margin in gutters. */
  gutterX?: number;
  selectedBarId?: string;
  theme?: ChartTheme;
  /**
   * Also makes room below the labels. The slider itself appears only with a selectedBarId and
   * without `empty`.
   */
  slider?: boolean;
  sliderColor?: ColorName;
  /** Shows placeholders, which can't be pressed. */
  empty?: boolean;
  /**
   * Without it no press targets are laid over the bars.
   */
  onPress?: (id: string) => void;
};

const SLOTS = 5;
const GLIDE = { duration: 1000, easing: Easing.out(Easing.exp) };

export function BarChart(props: Props) {
  const { LAYOUT, TXT, CLRS } = useTheme();
  const { data, valueBoundaries, grid, bar, gutterX = 0, selectedBarId, theme, slider = false, empty = false } = props;
  const { sliderColor = 'WHITE', onPress } = props;
  const { GUTTER, CONTAINER_WIDTH: width } = LAYOUT;
  // A size of 0 or an empty family counts as not given and falls back to the theme, because of
  // `||`.
  const fonts: BarFonts = {
    valueFontSize: bar?.valueFontSize || TXT.eyebrow2.fontSize,
    valueFontFamily: bar?.valueFontFamily || TXT.eyebrow2.fontFamily,
    labelFontSize: bar?.labelFontSize || TXT.body3.fontSize,
    labelFontFamily: bar?.labelFontFamily || TXT.body3.fontFamily,
  };

  const height = 0.45 * width;
  const gutter = gutterX * GUTTER;
  const topInset = 1.5 * GUTTER;
  // Room under the base line for the label and, if there is one, the slider. The press targets
  // reach down through it as well.
  const bottomInset = 0.75 * GUTTER + fonts.labelFontSize + (slider ? 1.25 * GUTTER : 0);
  // All bars together take 56% of the width, whatever the number of records: at a width of 400
  // each is 44.8 wide.
  const barWidth = (0.56 * width) / SLOTS;
  const pad = theme === 'light' ? 0.875 * GUTTER : 0;
  const [min, max] = valueBoundaries;
  // slotScale gives right edges, so its range starts one bar width in. At a width of 400 without
  // gutter or pad they run from 44.8 to 400, and the left edges are 0, 88.8, 177.6, 266.4 and
  // 355.2. Fewer records fill the slots from the left.
  const bars = getBarsData(data.slice(0, SLOTS), {
    theme,
    empty,
    selectedBarId,
    barRadius: bar?.barRadius || GUTTER / 4,
    barWidth,
    height,
    labelFontSize: fonts.labelFontSize,
    valueFontSize: fonts.valueFontSize,
    // Without a highest value there is nothing to compare with: slivers.
    heightScale: max > min ? linearScale([min, max], [0, height]) : () => height / 100,
    slotScale: linearScale([0, SLOTS - 1], [gutter + barWidth + pad, width - pad - gutter]),
  });

  const selectedX = bars.find(({ isSelected }) => isSelected)?.barX ?? 0;
  const sliderX = useSharedValue(selectedX);
  // An effect event reads the latest selectedX without making it a dependency. The slider thus
  // jumps when the layout changes, but a new selection doesn't run the effect and cut short the
  // glide begun in press.
  const place = useEffectEvent(() => sliderX.set(selectedX));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the bars stand elsewhere when these change.
  useEffect(() => place(), [width, gutter, pad]);

  const press = (id: string, barX: number) => {
    if (slider) sliderX.set(withTiming(barX, GLIDE));
    onPress?.(id);
  };
  // A target spans its bar and the label below it, in the same coordinates as the SVG. The
  // selected bar can't be pressed again, and a record without an id gets no target.
  const target = ({ id, label, value, isSelected, barX, barHeight }: BarLayout) =>
    id !== undefined && (
      <Pressable
        key={id}
        label="Bar Chart"
        analyticsParams={{ id }}
        aria-label={`${label}: ${value}`}
        aria-selected={isSelected}
        disabled={isSelected}
        onPress={() => press(id, barX)}
        style={{
          position: 'absolute',
          left: barX,
          top: topInset + height - barHeight,
          width: barWidth,
          height: barHeight + bottomInset,
        }}
      />
    );
  return (
    <View style={{ width, alignSelf: 'center' }}>
      <Svg width={width} height={height + topInset + bottomInset}>
        {theme === 'light' && <Grid {...grid} topInset={topInset} width={width} height={height} gutter={gutter} />}
        <Bars bars={bars} topInset={topInset} {...fonts} />
      </Svg>
      {slider && selectedBarId && !empty && (
        <Slider
          x={sliderX}
          y={topInset + height + fonts.labelFontSize + 1.875 * GUTTER}
          width={barWidth}
          height={GUTTER / 4}
          color={CLRS[sliderColor]}
        />
      )}
      {onPress && !empty && bars.map(target)}
    </View>
  );
}

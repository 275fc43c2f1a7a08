import type { ImageSourcePropType } from 'react-native';
import type { ColorName } from '../../../theme/clrs';
import { barPath } from './barPath';

export type BarRecord = {
  /** Placeholders have none. */
  id?: string;
  value: number;
  /** Stands under the bar. */
  label: string;
  /** Stands on top of the bar, when there is room for the value inside. */
  icon?: { image: ImageSourcePropType; width: number; height: number } | null;
};

export type ChartTheme = 'light' | 'dark';

type Options = {
  theme?: ChartTheme;
  empty?: boolean;
  selectedBarId?: string;
  barRadius: number;
  barWidth: number;
  /** Of the plot. */
  height: number;
  labelFontSize: number;
  valueFontSize: number;
  /** From a value to a bar's height. */
  heightScale: (value: number) => number;
  /** From a bar's place to its right edge. */
  slotScale: (place: number) => number;
};

type Look = {
  barFillColor: ColorName;
  barStrokeColor: ColorName;
  labelColor: ColorName;
  valueColor: ColorName;
  labelOpacity: number;
};

function getLook({ theme, empty }: Options, isSelected: boolean, valueAbove: boolean): Look {
  const look = (fill: ColorName, stroke: ColorName, label: ColorName, value: ColorName, labelOpacity = 1): Look => ({
    barFillColor: fill,
    barStrokeColor: stroke,
    labelColor: label,
    valueColor: value,
    labelOpacity,
  });
  if (empty) return look('GREY_1', 'GREY_2', 'GREY_3', 'GREY_3');
  if (theme === 'light') return look('GREY_2', 'BLACK', 'BLACK_75', 'BLACK');
  if (isSelected) return look('WHITE', 'WHITE', 'WHITE', valueAbove ? 'WHITE' : 'BLACK');
  return look('GREY_4', 'GREY_3', 'WHITE', 'WHITE', 0.7);
}

/** Sizes, places and colours of the bars. The plot's top is at 0, its base line at `height`. */
export function getBarsData(data: readonly BarRecord[], options: Options) {
  const { selectedBarId, barRadius, barWidth, height, labelFontSize, valueFontSize, heightScale, slotScale } = options;
  return data.map(({ id, value, label, icon }, place) => {
    const barX = slotScale(place) - barWidth;
    // Nothing still shows as a sliver.
    const barHeight = Math.max(heightScale(value || 1), 0);
    const top = height - barHeight;
    const middle = barX + barWidth / 2;
    const valueAbove = barHeight <= 2 * valueFontSize;
    const isSelected = id === selectedBarId;
    return {
      id,
      label,
      isSelected,
      barX,
      barHeight,
      barPath: barPath({ x: barX, width: barWidth, height: barHeight, base: height, radius: barRadius }),
      value: String(Math.sign(value) * Math.round(Math.abs(value))),
      valueX: middle,
      valueY: valueAbove ? top - 0.75 * valueFontSize : top + 1.5 * valueFontSize,
      labelX: middle,
      labelY: height + labelFontSize,
      ...getLook(options, isSelected, valueAbove),
      ...(icon &&
        !valueAbove && {
          icon: icon.image,
          iconX: middle - icon.width / 2,
          iconY: top - icon.height,
          iconWidth: icon.width,
          iconHeight: icon.height,
        }),
    };
  });
}

export type BarLayout = ReturnType<typeof getBarsData>[number];

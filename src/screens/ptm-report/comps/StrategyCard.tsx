/*
 * Draws one strategy as a coloured sheet with a folded corner, a heading tab and a list of options
 * joined by a dashed line. The line's length depends on heights known only after layout, so the
 * card renders first without it, stores what the `onLayout` handlers report, and renders again
 * with the line in place. The colour names come with the strategy and are looked up in the theme.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../components/lists/DashedLine';
import { SVGImage } from '../../../components/SVGImage';
import { svgPicture } from '../../../components/svgPicture';
import { Text } from '../../../components/Text';
import { useTheme } from '../../../theme/useTheme';
import type { Strategy } from '../ptmReport';

/** The corner of a sheet, folded over. */
const Fold = svgPicture(42, 42, [{ d: 'M0 0L42 42H0Z' }]);

export function StrategyCard({ strategy: { heading, options, colors } }: { strategy: Strategy }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Both heights start at 0, which makes `between` negative, so no line is drawn until the list
  // and its last row have been measured. The line is positioned absolutely and takes no room in
  // the list, so drawing it doesn't change the measured height.
  const [listHeight, setListHeight] = useState(0);
  const [lastHeight, setLastHeight] = useState(0);
  // With a GUTTER of 16 this is 42, the size the fold is drawn in. The fold fills the lower left
  // half of a white square; the other half stays white, so the sheet looks cut off there.
  const corner = 2.625 * GUTTER;
  const ring = 0.875 * GUTTER;
  // The line starts one GUTTER down, under the first ring, and ends where the last row begins.
  // With a GUTTER of 16, a list of 200 and a last row of 60 it is 124 long, from 16 to 140. A
  // single option gives -16, so no line. The rows come after the line and their rings are filled,
  // so they cover it.
  const between = listHeight - lastHeight - GUTTER;
  const round = { borderBottomLeftRadius: GUTTER / 2, borderBottomRightRadius: GUTTER / 2 };
  return (
    <View style={[styles.card, round, { backgroundColor: CLRS[colors.paper], padding: GUTTER }]}>
      <View style={[styles.corner, { width: corner, height: corner, backgroundColor: CLRS.WHITE }]}>
        <SVGImage SVGComponent={Fold} width={corner} fill={CLRS[colors.tab]} />
      </View>
      {heading && (
        <View
          style={[
            styles.tab,
            {
              backgroundColor: CLRS[colors.tab],
              borderBottomRightRadius: GUTTER / 2,
              paddingHorizontal: GUTTER,
              paddingVertical: GUTTER / 8,
            },
          ]}
        >
          <Text renderAs="eyebrow2">{heading}</Text>
        </View>
      )}
      <View
        style={{ marginTop: 1.625 * GUTTER, gap: GUTTER }}
        onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
      >
        {between > 0 && (
          <View style={[styles.line, { top: GUTTER, left: 0.40625 * GUTTER }]}>
            <DashedLine length={between} color={colors.ring} />
          </View>
        )}
        {options.map(({ option_info, option_label }, place) => (
          <View
            key={`${option_info} ${option_label}`}
            style={[styles.row, { gap: 0.75 * GUTTER }]}
            onLayout={
              place === options.length - 1 ? ({ nativeEvent }) => setLastHeight(nativeEvent.layout.height) : undefined
            }
          >
            <View
              style={{
                width: ring,
                height: ring,
                marginTop: GUTTER / 4,
                borderRadius: ring / 2,
                borderWidth: 0.1875 * GUTTER,
                borderColor: CLRS[colors.ring],
                backgroundColor: CLRS[colors.paper],
              }}
            />
            <View style={[styles.text, { gap: GUTTER / 4 }]}>
              <Text renderAs="body1Medium">{option_info}</Text>
              <Text renderAs="body2">{option_label}</Text>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  corner: { position: 'absolute', top: 0, right: 0 },
  tab: { position: 'absolute', top: 0, left: 0 },
  line: { position: 'absolute' },
  row: { flexDirection: 'row' },
  text: { flex: 1 },
});

/*
 * Draws a pack's planet on a black band, with a switch between its open and locked looks. Locked,
 * it takes the shared halo and a greyscale animation; a planet without a halo of its own has the
 * shared one in both. The animation is keyed by the switch, so that flipping it mounts a new one
 * instead of changing the greyscale of one already playing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { RemoteLottie } from '../../../components/RemoteLottie';
import { Switch } from '../../../components/Switch';
import { Text } from '../../../components/Text';
import type { Pack } from '../../../store/resources/ptsPacks';
import { useTheme } from '../../../theme/useTheme';
import { LOCKED_HALO_URL } from '../../play/numdojo/files';

/** The planet as practice draws it, open and locked. */
export function PackPlanetPreview({ planetMeta }: { planetMeta: NonNullable<Pack['planet_meta']> }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  const [locked, setLocked] = useState(false);
  const { halo, animation } = planetMeta;
  // Sizes are proportions of a 375-wide screen: at that width the halo is 280 and the surface 200,
  // and at 750 both double.
  const size = (DEVICE_WIDTH * 280) / 375;
  const surface = (DEVICE_WIDTH * 200) / 375;
  // Half the difference centres the surface in the halo, as in (280 - 200) / 2 = 40 from the top
  // and the left.
  const place = (size - surface) / 2;
  return (
    <View>
      <View style={[styles.row, { padding: GUTTER, gap: GUTTER }]}>
        <Text renderAs="body2">Lock</Text>
        <Switch value={locked} onChange={setLocked} aria-label="Lock" />
      </View>
      <View style={[styles.band, { backgroundColor: CLRS.REAL_BLACK }]}>
        <View style={{ width: size, height: size }}>
          <RemoteImage url={locked || !halo ? LOCKED_HALO_URL : halo} width={size} height={size} alt="" />
          {animation && (
            <View style={[styles.surface, { top: place, left: place }]}>
              <RemoteLottie
                key={String(locked)}
                url={animation}
                originalWidth={400}
                originalHeight={400}
                width={surface}
                greyscale={locked}
                autoPlay
                loop
              />
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  band: { alignItems: 'center' },
  surface: { position: 'absolute' },
});

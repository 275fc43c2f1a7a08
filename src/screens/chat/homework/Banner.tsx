/*
 * Draws a fixed text about homework help on a yellow ground, with a pale picture in its top right
 * corner. It takes no props, and its sizes are multiples of the theme's `GUTTER`.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { VALUE_PROP_ICON_HELP_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../utils/sizes';

/** What the camera is for here. */
export function Banner() {
  const { GUTTER } = useTheme().LAYOUT;
  // Spread last on the picture below, so its values win over those of the image constant.
  const picture = getScaledImageByHeight(VALUE_PROP_ICON_HELP_IMG, 6 * GUTTER);
  // The negative offsets push the picture past the top and right edges.
  return (
    <FlexView background="YELLOW_2" height={6.5 * GUTTER} gutterX={1} justifyContent="center">
      <View style={[styles.picture, { top: -1.5 * GUTTER, right: -1.75 * GUTTER }]}>
        <RemoteImage {...VALUE_PROP_ICON_HELP_IMG} {...picture} opacity={0.5} alt="" />
      </View>
      <View style={{ width: 18 * GUTTER, maxWidth: '100%' }}>
        <Text renderAs="h4" role="heading">
          Homework help
        </Text>
        <Text renderAs="body2">Share your school homework to get help from your teacher</Text>
      </View>
    </FlexView>
  );
}

/**
 * Out of the flow, so the picture takes no room from the text.
 */
const styles = StyleSheet.create({ picture: { position: 'absolute' } });

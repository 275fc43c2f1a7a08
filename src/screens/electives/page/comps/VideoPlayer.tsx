import { StyleSheet, View } from 'react-native';
import { APP_ID } from '../../../../constants/config';
import { WebFrame } from '../../../../device/WebFrame';
import { useTheme } from '../../../../theme/useTheme';
import { isOwnOrSecure, openURL } from '../../../../utils/urls';

/** Players refuse a page that comes from nowhere. For an app they want its id, as an address. */
const SENDER = `https://${APP_ID}`;

function playerAddress(videoUrl: string) {
  const url = new URL(videoUrl);
  url.searchParams.set('playsinline', '1');
  url.searchParams.set('rel', '0');
  return url.href;
}

/** A page that plays a film, in its box or full screen, once somebody starts it. */
export function VideoPlayer({ videoUrl }: { videoUrl?: string }) {
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  if (!videoUrl || !isOwnOrSecure(videoUrl)) return null;
  return (
    <View style={[styles.box, { width: CONTAINER_WIDTH - 2 * GUTTER, height: 11 * GUTTER, borderRadius: GUTTER }]}>
      <WebFrame uri={playerAddress(videoUrl)} referer={SENDER} title="Film about the course" onLink={openURL} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignSelf: 'center', overflow: 'hidden' } });

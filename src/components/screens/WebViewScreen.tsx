/*
 * Shows a web page under a rocket and puts a retry view over it when a load fails. The frame's
 * load callbacks, the rocket's ending and the retry all feed one page state, and its flags decide
 * which layers are drawn. The WebFrame stays mounted beneath the failure view, so a retry can
 * reload it through its ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platform } from '../../device/platform';
import { WebFrame } from '../../device/WebFrame';
import type { WebFrameHandle, WebFrameProps } from '../../device/WebFrame.types';
import { useTheme } from '../../theme/useTheme';
import { AppBar } from '../AppBar';
import { RocketLoader } from '../rocket-loader/RocketLoader';
import { FailureContainer } from './comps/FailureContainer';
import { ScreenContent } from './comps/ScreenContent';
import { FIRST_LOAD, type PageEvent, pageState } from './pageState';

type Props = Omit<WebFrameProps, 'uri' | 'ref'> & { source: { uri: string } };

/** A web page behind a rocket until its first load ends. */
export function WebViewScreen({ source, onLoadStart, onLoadEnd, ...rest }: Props) {
  const { CLRS } = useTheme();
  const frame = useRef<WebFrameHandle>(null);
  const [{ loading, rocket, failure }, setState] = useState(FIRST_LOAD);
  // The updater form lets events that come in one batch build on each other, not on the state of
  // the last draw.
  const happened = (event: PageEvent) => setState((state) => pageState(state, event, platform.os()));
  const retry = () => {
    frame.current?.reload();
    // Starting over from the first load takes the failure view away and brings the rocket back.
    setState(FIRST_LOAD);
  };
  return (
    <View style={styles.fill}>
      <ScreenContent animated={!loading}>
        <WebFrame
          {...rest}
          ref={frame}
          uri={source.uri}
          onLoadStart={() => {
            happened('started');
            onLoadStart?.();
          }}
          onLoadEnd={(end) => {
            // Only a missing code counts as success; a code of 0 would still be a failure.
            happened(end.code === undefined ? 'loaded' : 'failed');
            onLoadEnd?.(end);
          }}
        />
      </ScreenContent>
      {rocket && <RocketLoader loading={loading} onAnimationComplete={() => happened('rocketGone')} />}
      {failure && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: CLRS.WHITE }]}>
          <FailureContainer isLoading={loading} onRefresh={retry} />
          {/* The page has its own way out, which isn't there then. */}
          <View style={styles.bar}>
            <AppBar safearea={false} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});

import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColorName } from '../../../theme/clrs';
import type { AppBarLook } from '../../AppBar';
import { ReadAnew } from '../../boundary/readAnew';
import type { FailureProps } from '../../Failure';
import { RocketLoader } from '../../rocket-loader/RocketLoader';
import { type RenderOptions, useRenderHelper } from '../useRenderHelper';
import { FailureContainer } from './FailureContainer';
import { ScreenContent } from './ScreenContent';
import { SyncLoader } from './SyncLoader';
import { WayOut } from './WayOut';

export type FrameProps = RenderOptions & {
  /** Behind the rocket and the failure. */
  background?: ColorName;
  /** In place of the usual failure view, which wants the room of a screen. */
  FailureComponent?: ComponentType<FailureProps>;
  /** Where the arrow back comes with what is loaded: the look of the one that stands in for it until then. */
  wayOut?: AppBarLook;
};

type Props = FrameProps & { renderBody: (refresh: () => void) => ReactNode };

const nothing = () => {};

/** What all templates share: the rocket, the failure with its "Retry", and the body once it has something to show. */
export function Frame({ background, FailureComponent, wayOut, renderBody, ...options }: Props) {
  const { onRefresh = nothing } = options;
  const { shouldRenderFailure, loading, shouldRenderLoader, ...rest } = useRenderHelper(options);
  if (shouldRenderFailure)
    return (
      <>
        <FailureContainer
          Component={FailureComponent}
          background={background}
          isLoading={loading}
          onRefresh={onRefresh}
        />
        {wayOut && <WayOut look={wayOut} />}
      </>
    );
  return (
    <View style={styles.fill}>
      {rest.shouldRenderSyncLoader && <SyncLoader />}
      {rest.shouldRenderContent && (
        <ReadAnew value={options.onRefresh ? rest.handlePullToRefresh : nothing}>
          <ScreenContent animated={!shouldRenderLoader}>{renderBody(rest.handlePullToRefresh)}</ScreenContent>
        </ReadAnew>
      )}
      {shouldRenderLoader && (
        <RocketLoader background={background} loading={loading} onAnimationComplete={rest.removeLoader} />
      )}
      {shouldRenderLoader && wayOut && <WayOut look={wayOut} />}
    </View>
  );
}

/** Parts what the frame takes from what is the body's. */
export function splitProps<Props extends FrameProps>(props: Props) {
  const { resource, renderMode, loaderDelay, onRefresh, background, FailureComponent, wayOut, ...body } = props;
  return [{ resource, renderMode, loaderDelay, onRefresh, background, FailureComponent, wayOut }, body] as const;
}

const styles = StyleSheet.create({ fill: { flexGrow: 1, flexShrink: 1 } });

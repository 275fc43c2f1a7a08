import type { ResourceRecord } from '../../store/requests';

type Flags = Partial<Pick<ResourceRecord, 'isProcessing' | 'isProcessed' | 'isProcessingFailed'>>;

/** The records that a screen shows. */
export type Resource = Flags | readonly Flags[];

/** "lite" keeps what is shown while it is loaded anew, "strict" hides it. */
export type RenderMode = 'lite' | 'strict';

export type ResourceState = { loading: boolean; loaded: boolean; failed: boolean };

const isList = (resource: Resource): resource is readonly Flags[] => Array.isArray(resource);

/** Several records count as one: loaded once all are there, failed only when nothing is on its way any more. */
export function getResourceState(resource: Resource): ResourceState {
  const records = isList(resource) ? resource : [resource];
  const loading = records.some(({ isProcessing }) => isProcessing);
  return {
    loading,
    loaded: records.every(({ isProcessed }) => isProcessed),
    failed: !loading && records.some(({ isProcessingFailed }) => isProcessingFailed),
  };
}

/** What a screen remembers of the draws before. */
export type Memory = {
  loaded: boolean;
  failed: boolean;
  /** There has been something to show since the last failure. */
  loadedOnce: boolean;
  /** A failure stays until a load succeeds. */
  failure: boolean;
  /** Somebody pulled to refresh. */
  refreshing: boolean;
};

export const NOTHING_YET: Memory = {
  loaded: false,
  failed: false,
  loadedOnce: false,
  failure: false,
  refreshing: false,
};

export function remember(memory: Memory, { loaded, failed }: ResourceState): Memory {
  if (loaded === memory.loaded && failed === memory.failed) return memory;
  const settled = loaded || failed;
  return {
    loaded,
    failed,
    loadedOnce: settled ? !failed : memory.loadedOnce,
    failure: settled ? failed : memory.failure,
    refreshing: memory.refreshing && !settled,
  };
}

export function decide({ loading, loaded }: ResourceState, memory: Memory, mode: RenderMode) {
  const { loadedOnce, failure, refreshing } = memory;
  const shouldRenderContent = loaded || (mode === 'lite' && (loadedOnce || refreshing));
  return {
    shouldRenderFailure: failure,
    shouldRenderContent,
    shouldRenderSyncLoader: shouldRenderContent && (refreshing || (loadedOnce && loading)),
    /** A rocket is due if this lasts. */
    awaited: loading && !failure && (!loadedOnce || mode === 'strict'),
  };
}

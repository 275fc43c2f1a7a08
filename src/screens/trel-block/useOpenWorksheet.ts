/*
 * Gives components a function that opens a sheet's worksheet. It first checks access on phones,
 * then looks for an id, and reports a failure of either in a snack without opening anything.
 */
import { useOpenRoute } from '../../hooks/openRoute';
import { TREL_WORKSHEET_MODAL } from '../../routes';
import type { WorksheetParams } from '../../routes/params';
import { useAppDispatch } from '../../store/hooks';
import type { ChapterSheet } from '../../store/resources/trelChapters';
import { show } from '../../store/slices/snack';

const NOT_FOR_PHONES = 'Worksheet you are trying to access is not supported on App. Please use Laptop / Desktop.';

/** Opens a sheet, or says that it is not for phones. */
export function useOpenWorksheet() {
  const open = useOpenRoute();
  const dispatch = useAppDispatch();
  return (sheet: ChapterSheet, label: string, mode: WorksheetParams['mode'] = 'worksheet') => {
    // Missing permissions count as a refusal.
    if (!sheet.permissions?.can_access_mobile?.access) {
      dispatch(show({ type: 'error', message: NOT_FOR_PHONES }));
      return;
    }
    // A review is opened by the sheet's own id, all else by its node's. Only `undefined` stops it
    // below, so an id of 0 would pass.
    const nodeId = mode === 'review' ? sheet.id : sheet.node_id;
    if (nodeId === undefined) {
      dispatch(show({ type: 'error', message: 'Something went wrong' }));
      return;
    }
    open(TREL_WORKSHEET_MODAL, {
      mode,
      nodeId,
      nodeType: sheet.node_type,
      title: sheet.title ?? '',
      isTimed: sheet.is_timed,
      sheetTime: sheet.sheet_time,
      label: `${label} Sheet`,
      targetAccuracy: sheet.target_accuracy,
    });
  };
}

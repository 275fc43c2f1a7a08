import { type AppEventName, getEventScript, type PageEvent } from './protocol';

type Run = (script: string) => void;

const isOfSheet = ({ name }: PageEvent) => name === 'SHEET_SUBMITTED' || name === 'SHEET_SUBMISSION_FAILED';

/**
 * The page owes an answer to each event, and hears nothing else until then: a second tap is lost. Only what can't be
 * pressed again waits for its turn: the page's measures, and the sheet that is handed in.
 */
export function makeChannel() {
  let awaited: AppEventName | null = null;
  let isSheetAwaited = false;
  const waiting = new Map<AppEventName, object | undefined>();

  const send = (run: Run, name: AppEventName, data?: object) => {
    if (name === 'SUBMIT_SHEET') isSheetAwaited = true;
    if (!awaited) {
      awaited = name;
      run(getEventScript(name, data));
    } else if (name === 'INIT' || (name === 'SUBMIT_SHEET' && awaited !== name)) waiting.set(name, data);
  };

  return {
    send,
    /** False for a sheet that nobody has handed in: the page's word alone doesn't count. */
    heard(run: Run, event: PageEvent) {
      if (isOfSheet(event)) {
        if (!isSheetAwaited) return false;
        isSheetAwaited = false;
      }
      if (event.name === 'READY' || event.name === 'ITEM_CHANGED') return true;
      awaited = null;
      const [next] = waiting;
      if (next) {
        waiting.delete(next[0]);
        send(run, ...next);
      }
      return true;
    },
    /** Another page takes the place of the one that owed the answers. Tells whether the sheet was among them. */
    renew() {
      const wasSheetAwaited = isSheetAwaited;
      awaited = null;
      isSheetAwaited = false;
      waiting.clear();
      return wasSheetAwaited;
    },
  };
}

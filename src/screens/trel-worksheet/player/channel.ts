import { type AppEventName, getEventScript, type PageEvent } from './protocol';

type Run = (script: string) => void;

const answersNothing = ({ name }: PageEvent) => name === 'READY' || name === 'ITEM_CHANGED';

/**
 * The page owes an answer to each event, and hears nothing else until then: a second tap is lost. Only what can't be
 * pressed again waits for its turn: the page's measures, and the sheet that is handed in.
 */
export function makeChannel() {
  let awaited: AppEventName | null = null;
  const waiting = new Map<AppEventName, object | undefined>();

  const send = (run: Run, name: AppEventName, data?: object) => {
    if (!awaited) {
      awaited = name;
      run(getEventScript(name, data));
    } else if (name === 'INIT' || (name === 'SUBMIT_SHEET' && awaited !== name)) waiting.set(name, data);
  };

  return {
    send,
    heard(run: Run, event: PageEvent) {
      if (answersNothing(event)) return;
      awaited = null;
      const [next] = waiting;
      if (!next) return;
      waiting.delete(next[0]);
      send(run, ...next);
    },
  };
}

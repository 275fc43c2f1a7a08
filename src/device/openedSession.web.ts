import type { OpenedSession } from './openedSession.types';
import { signedInStart } from './pageAddress.web';
import { pageOrigin } from './pageOrigin.web';

/** Signs in whom the page's address names, through the control interface of the service that plays the real one. */
export async function openSession(): Promise<OpenedSession | null> {
  const start = signedInStart();
  if (!start) return null;
  const answer = await fetch(`${pageOrigin}/__control/session`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ login: start.login, thin: start.thin }),
  });
  if (!answer.ok) throw new Error(`Nobody signed in as ${start.login}: ${answer.status}`);
  return { answer: await answer.json(), childId: start.childId };
}

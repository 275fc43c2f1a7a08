import type { OS } from './nodes.ts';
import type { Any } from './realm.ts';
import type { Time } from './time.ts';

/** A push that lies on the phone: the system has put it there, or the app, which was in sight. */
export type Push = { link: string; by: 'system' | 'app' };

/** In milliseconds: how long the app may think about a push. */
const PATIENCE = 3000;
const HANDLER = 'ExpoNotificationsHandlerModule';
const EMITTER = 'ExpoNotificationsEmitter';

/** What expo-notifications tells of a push. Of one that Android's own side has shown the link is missing. */
function toldOf(os: OS, { link, by }: Push) {
  const trigger = {
    android: { type: 'push', ...(by === 'app' && { remoteMessage: { data: {}, notification: { link } } }) },
    ios: { type: 'push', payload: { source: 'webengage', cta_list: [{ mainCta: { deeplink: link } }] } },
  }[os];
  return { date: 0, request: { identifier: link, content: { title: 'Tovalen', data: {} }, trigger } };
}

/** The link that the app finds when it asks what has opened it. An iPhone's engagement kit opens it later. */
export const linkIn = (os: OS, tapped?: Push) =>
  os === 'android' && tapped?.by === 'system' ? tapped.link : undefined;

type Parts = {
  os: OS;
  time: Time;
  /** Tells those who listen to a native module; false if nobody does. */
  emit: (module: string, event: string, payload: unknown) => boolean;
  openLink: (url: string) => void;
  /** That by which the app was opened. */
  tapped?: Push;
};

export function makePushes({ os, time, emit, openLink, tapped }: Parts) {
  const answerTo = (push: Push) => ({ actionIdentifier: 'default', notification: toldOf(os, push) });
  let last: Any = tapped ? answerTo(tapped) : null;
  let behavior: Record<string, boolean> | undefined;

  if (tapped && os === 'ios') time.plan(() => openLink(tapped.link), 1000);

  return {
    modules: {
      [EMITTER]: {
        getLastNotificationResponse: () => last,
        clearLastNotificationResponse() {
          last = null;
        },
      },
      [HANDLER]: {
        async handleNotificationAsync(_id: string, answer: Record<string, boolean>) {
          behavior = { ...answer };
        },
      },
    },
    /** A push arrives. In sight the app says whether it is shown, and whether the phone rings: undefined if neither. */
    async arrive(link: string, isInSight: boolean): Promise<Push | undefined> {
      if (!isInSight) return { link, by: 'system' };
      const push: Push = { link, by: 'app' };
      behavior = undefined;
      // Without a listener the app shows nothing.
      if (!emit(HANDLER, 'onHandleNotification', { id: link, notification: toldOf(os, push) })) return undefined;
      for (const end = time.now() + PATIENCE; !behavior && time.now() < end; ) await time.pass(50);
      return !behavior || Object.values(behavior).some(Boolean) ? push : undefined;
    },
    tap(push: Push) {
      last = answerTo(push);
      emit(EMITTER, 'onDidReceiveNotificationResponse', last);
      if (os === 'ios' || push.by === 'system') openLink(push.link);
    },
  };
}

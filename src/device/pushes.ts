import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type Notification,
  setNotificationHandler,
} from 'expo-notifications';
import type { Unsubscribe } from './events.types';
import type { Pushes } from './push.types';

/** As the engagement service writes it for iPhones. */
type Payload = { cta_list?: { mainCta?: { deeplink?: unknown } }[] };

function linkOf({ request: { trigger } }: Notification) {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return undefined;
  const { remoteMessage, payload } = trigger;
  const link = remoteMessage
    ? remoteMessage.notification?.link
    : (payload as Payload)?.cta_list?.[0]?.mainCta?.deeplink;
  return typeof link === 'string' ? link : undefined;
}

/**
 * Android: a push that came while the app was in sight only opens the app when it is tapped. The others' links are opened by
 * the system, and on iPhones by the engagement kit.
 */
export function onTappedLink(listener: (url: string) => void): Unsubscribe {
  const take = () => {
    const response = getLastNotificationResponse();
    if (!response) return;
    clearLastNotificationResponse();
    const link = linkOf(response.notification);
    if (link) listener(link);
  };
  const subscription = addNotificationResponseReceivedListener(take);
  // The tap that opened the closed app came before anybody listened.
  take();
  return () => subscription.remove();
}

export const pushes: Pushes = {
  showUnless(isSeen) {
    setNotificationHandler({
      async handleNotification(notification) {
        const link = linkOf(notification);
        const isShown = link === undefined || !isSeen(link);
        return {
          shouldShowBanner: isShown,
          shouldShowList: isShown,
          shouldPlaySound: isShown,
          shouldSetBadge: isShown,
        };
      },
    });
  },
};

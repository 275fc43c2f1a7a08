/*
 * Builds the push notification that a chat message takes along, once for iOS and once for Android.
 * Both forms show the same title and sentence, and both links end in the same query. The keys
 * `pn_apns` and `pn_gcm` are the ones that `bodyOf` takes out again when a message is read, so
 * renaming one here means renaming it there.
 */
import {
  CHAT_PUSH_EXPERIMENT_ID,
  CHAT_PUSH_LICENSE_CODE,
  CHAT_PUSH_NOTIFICATION_ID,
  TOVALEN_WEBSITE,
  ZIRODURIZE_PUSH_TOPIC,
} from '../../constants/config';
import type { Id } from '../../constants/records';

const TITLE = 'New Message From Parent';
const TEACHERS_APP = 'vur.udevuzadivovoze://teacher/';

/** What a message takes along, so that the teacher's phone tells of it. `names` are the children's: "Asha and Ben". */
export function getPushPayload(names: string, parentId: Id, kind?: 'HW') {
  // With no `kind`, "Asha and Ben" gives "Asha and Ben's parent sent you a message."
  const body = `${names}'s parent sent you a ${kind === 'HW' ? 'Homework Request' : 'message'}.`;
  // Goes straight after an address that ends in a slash, for the app and the website alike.
  const query = `?screenName=chat&parentId=${parentId}`;
  return {
    pn_apns: {
      aps: {
        alert: { title: TITLE, body },
        category: 'chat',
        'content-available': 1,
        'mutable-content': 1,
        sound: 'default',
      },
      cta_list: [{ mainCta: { ctaId: 'ctaId', deeplink: `${TEACHERS_APP}${query}` } }],
      customData: [{ key: 'provider', value: 'APNS' }],
      experiment_id: CHAT_PUSH_EXPERIMENT_ID,
      license_code: CHAT_PUSH_LICENSE_CODE,
      notification_id: CHAT_PUSH_NOTIFICATION_ID,
      source: 'webengage',
      pn_push: [
        {
          collapse_id: 'chat',
          targets: [{ environment: 'production', topic: ZIRODURIZE_PUSH_TOPIC }],
          version: 'v2',
        },
      ],
    },
    pn_gcm: {
      notification: { title: TITLE, sound: 'default', body, link: `${TOVALEN_WEBSITE}/apps/teacher/${query}` },
      data: { sender: 'parent', source: 'webengage' },
      restricted_package_name: 'com.mirelund.teacher',
    },
  };
}
export type ChatPushPayload = ReturnType<typeof getPushPayload>;

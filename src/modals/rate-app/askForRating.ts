import { EVENTS, trackDebug, trackEvent } from '../../analytics';
import { APP_CODE, APP_VERSION, IS_NIGHTLY_BUILD } from '../../constants/config';
import type { Id } from '../../constants/records';
import { uuid1 } from '../../device/random';
import { storeReview } from '../../device/storeReview';
import type { AppStore } from '../../store/createStore';
import { store as records } from '../../store/requests';
import { post } from '../../store/resources/appRating';
import { show } from '../../store/slices/snack';
import { sameId } from '../../utils/sameId';
import { findActiveStudent } from '../../utils/students';

export type Prompt = { studentId: Id; promptLocation: string };

export const queryOf = ({ studentId, promptLocation }: Prompt) => ({
  prompt_location: promptLocation,
  user_id: studentId,
});

/** Nobody waits for the outcome. */
export function saveResponse({ dispatch }: AppStore, prompt: Prompt & { inAppRating: boolean; CTA?: string }) {
  const { studentId, promptLocation, inAppRating, CTA } = prompt;
  dispatch(
    post(uuid1(), {
      user_id: studentId,
      in_app_rating: inAppRating,
      prompt_location: promptLocation,
      ...(CTA && { additional_info: { CTA } }),
      app_code: APP_CODE,
      app_version: APP_VERSION,
    }),
  );
}

/**
 * Asks for a rating the way the service has decided: by the store's own dialog or by our sheet, never by one in place of
 * the other. Only the child whom the question is about may be asked.
 */
export async function askForRating(store: AppStore, prompt: Prompt, openSheet: () => void) {
  const { auth, appRating } = store.getState();
  if (!sameId(findActiveStudent(auth.students, auth.activeProfileId)?.id, prompt.studentId)) return;
  const { data } = records.getAll(appRating, queryOf(prompt));
  if (!data?.prompt_for_in_app_rating) {
    if (data?.prompt_for_app_rating) openSheet();
    return;
  }
  const { promptLocation } = prompt;
  if (!(await storeReview.available().catch(() => false)))
    return trackDebug('InAppReview is not available', { promptLocation });
  saveResponse(store, { ...prompt, inAppRating: true });
  if (IS_NIGHTLY_BUILD) store.dispatch(show({ type: 'success', message: 'In app review modal should come' }));
  trackEvent(EVENTS.IN_APP_REVIEW_SHOWN, { promptLocation });
  await storeReview.ask().catch(() => {});
}

import {
  APP_CODE,
  BASE_URL,
  TREL_BASE_URL,
  TREL_BASE_URL_V1,
  TREL_BASE_URL_V2_2,
  TREL_WORKSHEET_HOST,
} from '../../constants/config';
import type { Id } from '../../constants/records';
import { clock } from '../../device/clock';
import { sameId } from '../../utils/sameId';
import { addresses } from './address';
import { actions } from './makers';

/** As much of the store as a request needs to speak for the family. */
export type SignedInState = {
  auth: {
    accessToken?: string;
    refreshToken?: string;
    activeProfileId?: Id;
    students: readonly { id: Id; intel_enrollment_id?: Id | null }[];
  };
};

export const api = actions<SignedInState>({
  // A phone keeps answers by their address alone: the next parent would get this one's.
  headers: { 'app-type': 'PENDRA', 'user-type': 'student', 'cache-control': 'no-store' },

  headersExtractor({ auth }) {
    const child = auth.students.find(({ id }) => sameId(id, auth.activeProfileId));
    return {
      ...(auth.accessToken && { 'access-token': auth.accessToken }),
      ...(child?.intel_enrollment_id && { 'current-student-id': String(child.intel_enrollment_id) }),
    };
  },

  refreshTokenPayloadExtractor: ({ auth }) => ({
    refresh_token: auth.refreshToken,
    timezone: clock.zone(),
    app_code: APP_CODE,
  }),

  refreshTokenURL: `${BASE_URL}/access-token/`,
});

export const main = addresses(BASE_URL);
export const trel = addresses(TREL_BASE_URL);
export const trelV1 = addresses(TREL_BASE_URL_V1);
export const trelV22 = addresses(TREL_BASE_URL_V2_2);

/** What the calls that prepare the question player say beside the rest. */
export const forPlayer = { headers: { 'Learnosity-Host': TREL_WORKSHEET_HOST } };

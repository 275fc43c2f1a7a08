import type { LoginType } from '../../constants/loginTypes';
import { post } from '../../store/resources/login';
import { setLoginType } from '../../store/slices/authFlags';

/** Signs in and notes how, also for somebody who has left the screen before the answer came. */
export const signInBy =
  (type: LoginType): typeof post =>
  (...request) =>
  async (dispatch, getState, context) => {
    const record = await post(...request)(dispatch, getState, context);
    if (record?.isProcessed) dispatch(setLoginType(type));
    return record;
  };

import type { LoginType } from '../../constants/loginTypes';
import { around } from '../../store/requests/writes';
import { post } from '../../store/resources/login';
import { setLoginType, setVerifiedAddress, type VerifiedAddress } from '../../store/slices/authFlags';

/** Signs in and notes how, also for somebody who has left the screen before the answer came. */
export const signInBy = (type: LoginType, address?: VerifiedAddress) =>
  around(post, (request) => async (dispatch, ...store) => {
    const record = await request(dispatch, ...store);
    if (record?.isProcessed) {
      dispatch(setLoginType(type));
      if (address) dispatch(setVerifiedAddress(address));
    }
    return record;
  });

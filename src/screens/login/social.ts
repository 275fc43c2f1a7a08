/*
 * Ties each social channel to its kit, to the service's action for checking its token and to the
 * login type noted afterwards. askKit runs the kit's dialog and hands back an answer; useLoginHook
 * then sends a token on with the action from the same entry.
 */
import { askWhetherToTrack } from '../../analytics/askWhetherToTrack';
import { GOOGLE_IOS_CLIENT_ID, GOOGLE_WEB_CLIENT_ID } from '../../constants/config';
import { LOGIN_TYPES, type LoginType } from '../../constants/loginTypes';
import type { SignInAnswer, SignInKit } from '../../device/signIn.types';
import { signInKits } from '../../device/signInKits';

/** As analytics calls them. */
export type SocialChannel = 'Apple' | 'Google' | 'Facebook';

/**
 * kit is a function, so a kit is fetched when it is needed and not when this table is built.
 */
type Social = { kit: () => SignInKit; action: string; loginType: LoginType };

export const SOCIAL: Record<SocialChannel, Social> = {
  Apple: { kit: signInKits.apple, action: 'validate_apple_token', loginType: LOGIN_TYPES.APPLE },
  Google: {
    kit: () => signInKits.google({ webClientId: GOOGLE_WEB_CLIENT_ID, iosClientId: GOOGLE_IOS_CLIENT_ID }),
    action: 'validate_google_token',
    loginType: LOGIN_TYPES.GOOGLE,
  },
  Facebook: { kit: signInKits.facebook, action: 'validate_fb_token', loginType: LOGIN_TYPES.FACEBOOK },
};

/**
 * Never rejects: whatever a kit throws becomes a 'failed' answer.
 */
export async function askKit(channel: SocialChannel): Promise<SignInAnswer> {
  try {
    const kit = SOCIAL[channel].kit();
    if (!(await kit.available())) return { kind: 'failed', message: `${channel} is not available` };
    // Where tracking isn't allowed, this kit hands out a token that its own servers don't know.
    if (channel === 'Facebook') await askWhetherToTrack();
    // Without await, a rejected sign-in would slip past the catch below.
    return await kit.signIn();
  } catch (error) {
    return { kind: 'failed', message: String(error) };
  }
}

/*
 * Hands a finished picture to WhatsApp or to the share sheet, and tracks a failure instead of
 * passing the rejection on.
 */
import { trackDebug } from '../../../../analytics';
import { INSTALL_LINK } from '../../../../constants/config';
import { platform } from '../../../../device/platform';
import { share } from '../../../../device/share';

const TYPE = 'image/png';
const INVITATION = `Join me in this adventure and build your own collection of VivEduvas. I am playing to win, are you? ${INSTALL_LINK}`;

/**
 * Takes the message first and returns the handler, so it fits straight into a catch. Things thrown
 * that aren't an Error are turned into text.
 */
export const report = (message: string) => (error: unknown) =>
  trackDebug(message, { errorMessage: error instanceof Error ? error.message : String(error) });

/** Only Android's share sheet takes a text beside the picture to every app. */
export function shareStone(file: string, medium?: string) {
  // The comparison is exact; any other medium, or none, falls through to the share sheet. WhatsApp
  // gets the picture without the invitation.
  if (medium === 'WhatsApp') return share.whatsApp(file, TYPE).catch(report('Stone not shared to WhatsApp'));
  const text = platform.os() === 'android' ? INVITATION : undefined;
  return share.open({ file, type: TYPE, text }).catch(report('Stone not shared by the share sheet'));
}

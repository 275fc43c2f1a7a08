import { capture } from '../../../device/capture';
import type { Capture } from '../../../device/capture.types';
import { crashReports } from '../../../device/crashReports';
import { share } from '../../../device/share';

/** The view that is shared as a picture. */
export type CaptureTarget = Parameters<Capture>[0];

const TYPE = 'image/png';

/** Never rejects: what fails is reported, and the person may press again. */
const sharing = (send: (file: string) => Promise<void>) => async (target: CaptureTarget) => {
  try {
    await send(await capture(target));
  } catch (error) {
    crashReports.error(error);
  }
};

export const onShare = sharing((file) => share.open({ file, type: TYPE }));
export const onWhatsapp = sharing((file) => share.whatsApp(file, TYPE));

import { tracking } from '../device/tracking';
import { setATTStatus } from '.';

/** The system's question whether the app may track, unless it was answered before. */
export async function askWhetherToTrack() {
  if ((await tracking.status()) === 'not-determined') setATTStatus(await tracking.ask());
}

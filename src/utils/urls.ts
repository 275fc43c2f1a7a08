import { crashReports } from '../device/crashReports';
import { links } from '../device/links';

/** Addresses come with the service's texts, too: they may start the browser, mail, phone or store, and nothing else. */
const OPENS = /^(https?|mailto|tel|market|itms-apps):/i;

/** Opens an address outside the app. What can't be opened is reported, and the person sees nothing. */
export async function openURL(url: string): Promise<void> {
  try {
    if (!OPENS.test(url)) throw new Error(`URL not supported - ${url}`);
    await links.open(url);
  } catch (error) {
    crashReports.error(error);
  }
}

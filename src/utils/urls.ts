import { BASE_URL, CLASS_WEB_URL } from '../constants/config';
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

const originOf = (url: string) => {
  try {
    return new URL(url).origin;
  } catch {
    return null;
  }
};
const OWN = [BASE_URL, CLASS_WEB_URL].map(originOf);

/** What is shown within the app comes by https, or from the hosts of this build: a local run has plain http. */
export const isOwnOrSecure = (url: string): boolean => {
  const origin = originOf(url);
  return origin !== null && (origin.startsWith('https:') || OWN.includes(origin));
};

/** For addresses that the service names: nothing but a page of the web opens. */
export const isWebAddress = (url: string): boolean => /^https?:\/\//i.test(url);

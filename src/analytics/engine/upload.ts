/*
 * Posts one JSON body to the collector and boils the outcome down to a boolean: a 2xx status gives
 * true, while another status, a network error or an abort at the timeout gives false instead of a
 * rejection.
 */
import { API_URL, AUTH_TOKEN, TEST_ENV_API_URL } from '../../constants/config';
import type { Log } from './types';

export const getBaseURL = (environment?: string) => (environment === 'TESTING' ? TEST_ENV_API_URL : API_URL);

type Upload = { url: string; body: string; timeout: number; logger: Log; fetch: typeof fetch };

/** Whether the collector took it. */
export async function fetchCall({ url, body, timeout, logger, fetch }: Upload): Promise<boolean> {
  logger.log('Fetch Request:', url, body);
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const headers = { Authorization: AUTH_TOKEN, 'Content-Type': 'application/json', Accept: 'application/json' };
    const response = await fetch(url, { method: 'POST', headers, body, signal: controller.signal });
    logger.log(response.ok ? 'Fetch Success:' : 'Fetch failed:', response);
    return response.ok;
  } catch (error) {
    logger.log('Fetch failed:', error);
    return false;
  } finally {
    // Runs on success and failure alike, so a finished request leaves no timer pending.
    clearTimeout(timer);
  }
}

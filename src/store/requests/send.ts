import type { Failure, Success } from './records';

const SECOND = 1000;
const TIME_OUT = 30 * SECOND;
const UPLOAD_TIME_OUT = 120 * SECOND;

/** `code` is the status, or -1 when no answer came. */
export type Answer = Success | Failure;

export const isFailure = (answer: Answer): answer is Failure => 'error' in answer;
/** The service has said no. Any other failure leaves open what became of the request. */
export const isRefusal = (code = -1) => code >= 400 && code < 500;
export const failure = (code: number, message = ''): Failure => ({ code, error: { message } });

export type Letter = {
  method: 'GET' | 'POST' | 'PATCH';
  headers: Record<string, string>;
  body?: object;
  multipart?: boolean;
};

/** As a hotel's network sends in place of any answer. */
const isPage = (text: string) => /^\s*</.test(text);

function dataIn(text: string) {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

/** A plain "OK" is an answer as well, for whoever needs no data; so is an empty body. */
function read(code: number, text: string): Answer {
  const value = dataIn(text);
  if (code < 200 || code >= 300) return failure(code, typeof value?.message === 'string' ? value.message : '');
  return isPage(text) ? failure(code) : { value, code };
}

export async function send(url: string, { method, headers, body, multipart }: Letter): Promise<Answer> {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), multipart ? UPLOAD_TIME_OUT : TIME_OUT);
  try {
    // A form names its own content type, with the boundary in it.
    const content = !body || multipart ? { body: body as FormData } : { body: JSON.stringify(body) };
    const typed = body && !multipart ? { ...headers, 'content-type': 'application/json' } : headers;
    const response = await fetch(url, { method, headers: typed, signal: stop.signal, ...content });
    return read(response.status, await response.text());
  } catch {
    return failure(-1);
  } finally {
    clearTimeout(timer);
  }
}

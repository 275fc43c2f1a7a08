/** No script of the text runs, and it reads nothing of the phone but the app's fonts. */
const POLICY = "default-src 'none'; style-src 'unsafe-inline'; img-src http: https: data:; font-src file: http: https:";

/** The page around a piece of HTML from the service. */
export const htmlPage = (html: string, css: string) =>
  `<!doctype html><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="${POLICY}"><meta name="viewport" content="width=device-width, initial-scale=1"><style>${css}</style><body>${html}`;

/** What a link in the text may do: open outside the app, or move within the text. Nothing else. */
export function leadsTo(url: string, page: string): 'outside' | 'inside' | null {
  if (/^(https?|mailto|tel):/i.test(url)) return 'outside';
  return [page, 'about:blank', 'about:srcdoc'].includes(url.replace(/#.*$/, '')) ? 'inside' : null;
}

import { file } from '../core/answers.ts';

const escaped = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** A button that tells the app something: data goes as JSON, a text as it is. */
export const says = (label: string, message: unknown, look = '') =>
  `<button class="${look}" data-says="${escaped(typeof message === 'string' ? message : JSON.stringify(message))}">${escaped(label)}</button>`;

export const text = (line: string) => `<p>${escaped(line)}</p>`;

/** A value inside a script of the page. */
export const written = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

const PLAIN = `
  body { padding: 24px }
  button { display: block; margin: 12px 0; padding: 12px 20px; border: 0; border-radius: 24px; color: #fff; background: #6f4be8 }`;

/** A page that talks to the app as the real ones do, with a look of its own. */
export const styledPage = (title: string, style: string, content: string) =>
  file(
    'text/html; charset=utf-8',
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${escaped(title)}</title>
<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #2b2b2b; background: #fff }
  button { font: inherit }${style}
</style>
${content}
<script>
  const tell = (message) => (window.ReactNativeWebView ?? window.parent).postMessage(message, '*');
  document.addEventListener('click', ({ target }) => {
    const button = target.closest('[data-says]');
    if (button) tell(button.dataset.says);
  });
</script>
</html>`,
    { 'cache-control': 'no-store' },
  );

export const page = (title: string, ...content: string[]) =>
  styledPage(title, PLAIN, [`<h1>${escaped(title)}</h1>`, ...content].join('\n'));

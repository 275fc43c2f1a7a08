import { file } from '../core/answers.ts';

const escaped = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** A button that tells the app something: data goes as JSON, a text as it is. */
export const says = (label: string, message: unknown) =>
  `<button data-says="${escaped(typeof message === 'string' ? message : JSON.stringify(message))}">${escaped(label)}</button>`;

export const text = (line: string) => `<p>${escaped(line)}</p>`;

/** A small page that talks to the app as the real ones do. */
export const page = (title: string, ...content: string[]) =>
  file(
    'text/html; charset=utf-8',
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  body { margin: 0; padding: 24px; font: 16px/1.5 system-ui, sans-serif; color: #2b2440; background: #fff }
  button { display: block; margin: 12px 0; padding: 12px 20px; border: 0; border-radius: 24px; font: inherit; color: #fff; background: #6f4be8 }
</style>
<h1>${escaped(title)}</h1>
${content.join('\n')}
<script>
  const tell = (message) => (window.ReactNativeWebView ?? window.parent).postMessage(message, '*');
  document.addEventListener('click', ({ target }) => 'says' in target.dataset && tell(target.dataset.says));
</script>
</html>`,
    { 'cache-control': 'no-store' },
  );

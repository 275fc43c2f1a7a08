/*
 * Serves a page that waits for an INITIALIZE message, draws each question with its options as
 * radio buttons, and reports its height whenever that changes. Messages that are no JSON or have
 * another messageId are passed over. The script uses tell, which styledPage defines in a later
 * script; that works because the observer calls back only after both have run. Grouping the inputs
 * by response_id allows one choice per question.
 */
import { styledPage } from './page.ts';

/**
 * With overflow hidden the page does not scroll by itself, so whoever embeds it has to follow the
 * height it reports.
 */
const STYLE = `
  html { overflow: hidden }
  main { padding: 4px 2px }
  p { margin: 0 0 14px; font-weight: 600 }
  label { display: flex; align-items: center; gap: 12px; margin-top: 8px; padding: 12px 14px; border: 1px solid #e0e0e0; border-radius: 12px }
  label:has(:checked) { border-color: #c070ff; background: #fdeafa }
  input { width: 18px; height: 18px; margin: 0; accent-color: #850f85 }`;

/** Draws the questions that the app hands over, and tells how high they are. */
export const questionPlayer = () =>
  styledPage(
    'Puzzle',
    STYLE,
    `<main></main>
<script>
  const main = document.querySelector('main');
  const part = (name, text, ...inside) => {
    const element = document.createElement(name);
    element.append(...inside, text);
    return element;
  };
  const hear = ({ data }) => {
    let message;
    try { message = JSON.parse(data) } catch { return }
    if (message?.messageId !== 'INITIALIZE') return;
    main.dataset.signature = message.signedRequest.signature;
    main.replaceChildren(...message.questions.map(({ response_id, stimulus, options }) => {
      const question = part('section', '', part('p', stimulus));
      question.append(...options.map((option) => {
        const input = Object.assign(document.createElement('input'), { type: 'radio', name: response_id });
        return part('label', option, input);
      }));
      return question;
    }));
  };
  // Android's web view tells the document, everybody else the window.
  for (const place of [window, document]) place.addEventListener('message', hear);
  new ResizeObserver(() => {
    if (main.children.length) tell(JSON.stringify({ messageId: 'HEIGHT_CHANGED', height: Math.ceil(main.getBoundingClientRect().height) }));
  }).observe(main);
</script>`,
  );

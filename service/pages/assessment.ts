/*
 * Builds a page with three sums in the browser, one after the other. The page's script keeps its
 * place in `at`, and `show` redraws everything from that. Any answer moves on, right or wrong: for
 * 3 + 4 the buttons are 6, 7, 9 and 12. After the third sum the buttons vanish and the hidden
 * "Continue" appears. The footer's buttons are there from the start, so a message can be sent
 * without answering.
 */
import { says, styledPage } from './page.ts';

const STYLE = `
  body { display: flex; flex-direction: column; min-height: 100dvh; color: #fff; background: #322a5e }
  main { flex: 1; display: flex; flex-direction: column; gap: 20px; justify-content: center; padding: 24px; text-align: center }
  h1 { margin: 0; font-size: 44px }
  p { margin: 0; opacity: 0.8 }
  .answers { display: grid; grid-template-columns: 1fr 1fr; gap: 12px }
  button { padding: 18px; border: 0; border-radius: 16px; font-size: 22px; font-weight: 600; color: #2b2b2b; background: #ffcf56 }
  footer { display: flex; flex-wrap: wrap; gap: 8px; padding: 16px }
  footer button { padding: 8px 12px; font-size: 13px; font-weight: 400; background: #8dd5f1 }`;

/**
 * Shared by "Continue" and "Done", so finishing the sums and leaving early say the same thing.
 */
const done = { type: 'ORVA_CLOSED', assessmentId: 'as-5' };

/** Three sums, and then the way on. The small buttons say what real pages say, too. */
export const assessment = () =>
  styledPage(
    'A few questions',
    STYLE,
    `<main><p id="count"></p><h1 id="sum"></h1><div class="answers" id="answers"></div>
<div id="end" hidden>${says('Continue', done)}</div></main>
<footer>${says('Done', done)}${says('Another message', { type: 'ORVA_STEP', step: 2 })}${says('A text', 'hello')}</footer>
<script>
  const SUMS = [['3 + 4', 7], ['12 − 5', 7], ['6 × 3', 18]];
  let at = 0;
  const show = () => {
    const [sum, right] = SUMS[at] ?? ['Well done!'];
    document.getElementById('sum').textContent = sum;
    document.getElementById('count').textContent = at < SUMS.length ? 'Question ' + (at + 1) + ' of ' + SUMS.length : 'Now choose a time for the class.';
    document.getElementById('end').hidden = at < SUMS.length;
    document.getElementById('answers').replaceChildren(...(at < SUMS.length ? [right - 1, right, right + 2, right + 5] : []).map((answer) => {
      const button = document.createElement('button');
      button.textContent = answer;
      button.onclick = () => { at += 1; show(); };
      return button;
    }));
  };
  show();
</script>`,
  );

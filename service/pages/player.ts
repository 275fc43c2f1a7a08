/*
 * Runs a worksheet inside a web page: it draws one question at a time, checks what is given and
 * keeps it with the service. The app's events come in as TLAPP_EVENT, are posted to the service,
 * may wait, and then reach a handler in the answers table. A handler typically changes played,
 * saves it with keep, redraws from that state and tells the app which buttons to show. INIT has to
 * come first, since drawing and controls read its questions. READY goes out last, when the
 * listeners stand.
 */
import type { Answer, Played, Question } from '../families/worksheets.ts';

type Request = {
  session: string;
  questions: Question[];
  /** How long an event waits for its answer, in milliseconds, and which ones get none. */
  delay?: Record<string, number>;
  silent?: string[];
  /** What the first submits fail with. */
  fail?: string[];
  /** Texts that are posted besides, once all is loaded. */
  post?: string[];
};
/**
 * One shape for the data of all events, though each brings only its part: INIT the request, config
 * and margins, CHANGE_QUESTION the two indexes. That is why the listener reads signedRequest with
 * a question mark.
 */
type Data = {
  signedRequest: { request: Request };
  config: { canAttempt?: boolean };
  gap: number;
  gutter: number;
  itemIndex: number;
  questionIndex: number;
};

/** Runs in the page, as it stands here: nothing from outside may be used. */
export function player(appOrigins: string[]) {
  const BASE = '/trel-learnosity-player';
  const host = (window as { ReactNativeWebView?: Window }).ReactNativeWebView ?? window.parent;
  const main = document.querySelector('main') as HTMLElement;
  const section = document.querySelector('section') as HTMLElement;
  const wait = (time: number) => new Promise((done) => setTimeout(done, time));
  const tell = (name: string, data?: object) => host.postMessage(JSON.stringify({ name, data }), '*');
  // A broken line gives undefined instead of an error, so callers test answer?.ok. With keepalive
  // the request may outlast the page, which matters when the app closes it right after an answer.
  const send = (path: string, body: object) =>
    fetch(`${BASE}/${path}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
      keepalive: true,
    }).catch(() => undefined);

  let request: Request | undefined;
  let canAttempt = false;
  // Each item lists the places of its questions in the flat list of the request: [[0, 1], [2]] is
  // a first item with two questions and a second with one.
  let items: number[][] = [];
  // The count n goes up with each keep, so that begin can tell which of two saved copies is newer.
  let played: Played = { n: 0, item: 0, question: 0, answers: {} };
  let fails: string[] = [];
  let isWhole = false;
  let wasLong = false;
  const loaded = new Set<number>();

  const idOf = (place: number) => `resp-${place + 1}`;
  const placeNow = () => items[played.item]?.[played.question] ?? 0;
  const questionAt = (place: number) => request?.questions[place] as Question;
  // Asking creates the record and stores it, so callers may change what they get and the change
  // lands in played.
  const answerAt = (place: number): Answer => {
    const known = played.answers[idOf(place)];
    const answer = known ?? { value: '', tries: 0, right: false, done: false, wrong: false, hints: 0 };
    played.answers[idOf(place)] = answer;
    return answer;
  };
  /** What a bad line swallows waits in the browser, if that lets the page keep anything. */
  const waiting = (() => {
    try {
      return sessionStorage;
    } catch {}
  })();
  // The copy goes to the browser before the request and leaves only when the service has accepted
  // that very text. If a newer answer was stored meanwhile, the texts differ and the newer copy
  // stays. The text is made before the first await, so callers need not wait.
  const keep = async () => {
    played.n += 1;
    if (!request) return;
    const { session } = request;
    const text = JSON.stringify(played);
    waiting?.setItem(session, text);
    const answer = await send('answers', { session, played });
    if (answer?.ok && waiting?.getItem(session) === text) waiting.removeItem(session);
  };

  // Up to 12 pixels below the fold count as the end: with 1000 of content, 600 in view and
  // scrolled to 390, 10 are left and the sheet is read.
  const isLong = () => main.scrollHeight - main.clientHeight - main.scrollTop > 12;
  // Call this after draw, because it measures the page as it stands. It also sets wasLong, the
  // scroll state that the app was last told.
  const controls = () => {
    const { value, done, wrong, hints } = answerAt(placeNow());
    const isLast = played.item === items.length - 1 && played.question === (items.at(-1)?.length ?? 0) - 1;
    const isOpen = canAttempt && !done;
    wasLong = isLong();
    return {
      checkButton: isOpen && !wrong,
      checkButtonEnabled: value.trim() !== '',
      retryButton: isOpen && wrong,
      hintsButton: isOpen,
      hintsRemaining: (questionAt(placeNow()).hints?.length ?? 0) - hints,
      scrollButton: wasLong,
      nextQuestionButton: !isOpen && !isLast,
      submitSheetButton: canAttempt && done && isLast,
    };
  };
  const navigation = () => ({
    itemIndex: played.item,
    questionIndex: played.question,
    items: items.map((places, item) => {
      const questions = places.map((place) => ({ loaded: loaded.has(item), completed: answerAt(place).done }));
      return { completed: questions.every(({ completed }) => completed), questions };
    }),
  });
  const questions = () =>
    request?.questions.map(({ text, options = [], dynamic = false, right }, place) => ({
      response_id: idOf(place),
      metadata: { dynamic_content: dynamic },
      stimulus: text,
      options,
      validation: { valid_response: right },
      template: '',
    }));

  // Changes the marks in place instead of calling draw, which would replace the input and take the
  // focus from whoever is typing.
  const touched = (value: string) => {
    Object.assign(answerAt(placeNow()), { value, wrong: false });
    for (const one of section.querySelectorAll('.wrong')) one.className = '';
    section.querySelector('.note')?.remove();
    keep();
    tell('QUESTION_TOUCHED', { controls: controls() });
  };

  function choice(option: string, isFixed: boolean) {
    const { value, wrong } = answerAt(placeNow());
    const button = document.createElement('button');
    const isChosen = value === option;
    button.textContent = option;
    button.append(document.createElement('i'));
    button.disabled = isFixed;
    button.setAttribute('aria-pressed', String(isChosen));
    const isRight = option === questionAt(placeNow()).right;
    // Once fixed, the right option is marked whether it was chosen or not; a wrong mark goes only
    // to the chosen one.
    if (isFixed && isRight) button.className = 'right';
    else if (isChosen && wrong) button.className = 'wrong';
    button.onclick = () => {
      for (const one of section.querySelectorAll('[aria-pressed]'))
        one.setAttribute('aria-pressed', String(one === button));
      touched(option);
    };
    return button;
  }

  function field(isFixed: boolean) {
    const { value, right, done, wrong } = answerAt(placeNow());
    const input = document.createElement('input');
    Object.assign(input, { inputMode: 'decimal', autocomplete: 'off', value, disabled: isFixed });
    input.setAttribute('aria-label', 'Your answer');
    if (done || wrong) input.className = right ? 'right' : 'wrong';
    input.oninput = () => touched(input.value);
    return input;
  }

  const line = (tag: string, text: string, look = '') =>
    Object.assign(document.createElement(tag), { textContent: text, className: look });

  // Builds the section anew from request and played alone, so change the state first. It tells the
  // app nothing; that is left to the handlers.
  function draw() {
    const place = placeNow();
    const { text, options, right, hints = [] } = questionAt(place);
    const answer = answerAt(place);
    const isFixed = !canAttempt || answer.done;
    const heading = document.createElement('h1');
    // Questions get a letter only when they share an item: the second of three is headed b.
    if ((items[played.item]?.length ?? 0) > 1) heading.append(line('b', 'abcdefgh'[played.question] ?? ''));
    heading.append(text);
    const box = line('div', '', options ? 'options' : '');
    box.append(...(options ? options.map((option) => choice(option, isFixed)) : [field(isFixed)]));
    section.replaceChildren(heading, box);
    // A wrong try with tries left gets encouragement. Once fixed, a typed answer has the right one
    // spelled out, while options show it by their mark.
    if (answer.wrong && !answer.done) section.append(line('p', 'Not quite. Have another go!', 'note'));
    else if (isFixed && !answer.right && !options) section.append(line('p', `The answer is ${right}.`, 'note'));
    if (!canAttempt && !answer.tries) section.append(line('p', 'This one was left out.', 'note'));
    const list = document.createElement('ul');
    list.append(...hints.slice(0, answer.hints).map((hint) => line('li', hint)));
    if (answer.hints) section.append(list);
  }

  // Compares as text first, then as numbers, with a comma read as the decimal point: "0,5" fits
  // "0.50". The empty text is kept out because Number('') is 0 and would pass for a right answer
  // of 0.
  const isSame = (value: string, right: string) => {
    const [a, b] = [value, right].map((text) => text.trim().replace(',', '.'));
    return a === b || (a !== '' && Number(a) === Number(b));
  };
  // Uses up one try. With tries at 2, a first miss leaves done false and wrong true, and a second
  // closes the question; without tries, the first check closes it.
  function check(place: number) {
    const [question, answer] = [questionAt(place), answerAt(place)];
    answer.tries += 1;
    answer.right = question.options ? answer.value === question.right : isSame(answer.value, question.right);
    answer.done = answer.right || answer.tries >= (question.tries ?? 1);
    answer.wrong = !answer.right;
    return answer;
  }

  // A new session loads its saved state and starts over; the same session again only takes the new
  // margins and canAttempt, and keeps place and answers.
  async function begin({ signedRequest, config, gap, gutter }: Data) {
    Object.assign(main.style, { left: `${gutter}px`, right: `${gutter}px`, bottom: `${gap}px` });
    canAttempt = config.canAttempt !== false;
    const next = signedRequest.request;
    // The app may say all this again: when the phone turns, say.
    if (request?.session !== next.session) {
      const kept = await fetch(`${BASE}/answers?session=${encodeURIComponent(next.session)}`);
      request = next;
      fails = [...(next.fail ?? [])];
      played = await kept.json();
      const unsent = waiting?.getItem(next.session);
      // The browser's copy wins only if it is strictly newer: n of 6 there beats 4 from the
      // service, while equal counts leave the service's copy.
      if (unsent && JSON.parse(unsent).n > played.n) played = JSON.parse(unsent);
      const places = next.questions.map(({ item }, place) => item ?? place);
      // Groups places by item in order of first appearance: items 0, 0, 1 become [[0, 1], [2]]. A
      // question without an item uses its own place as the number.
      items = [...new Set(places)].map((item) => places.flatMap((own, place) => (own === item ? [place] : [])));
      // A saved place that the questions no longer have would leave nothing to draw, so it falls
      // back to the first.
      if (!items[played.item]?.[played.question]) Object.assign(played, { item: 0, question: 0 });
      if (!canAttempt) Object.assign(played, { item: 0, question: 0 });
      // Has to come before INITIALIZED, whose navigation reports the item on show as loaded.
      loaded.add(played.item);
      draw();
      tell('INITIALIZED', { questions: questions(), controls: controls(), navigation: navigation() });
      for (const item of items.keys()) {
        await wait(20);
        loaded.add(item);
      }
      // From here on scrolling may be reported; until now readOn stays quiet, so no QUESTION_READ
      // comes before FULLY_LOADED.
      isWhole = true;
      whole();
      for (const text of next.post ?? []) host.postMessage(text, '*');
      return;
    }
    draw();
    tell('INITIALIZED', { questions: questions(), controls: controls(), navigation: navigation() });
  }
  const whole = () => tell('FULLY_LOADED', { questions: questions(), controls: controls(), navigation: navigation() });

  const answers: Record<string, (data: Data) => unknown> = {
    INIT: begin,
    // Indexes that name no question leave the place as it is, but the app still gets its
    // QUESTION_CHANGED.
    CHANGE_QUESTION({ itemIndex, questionIndex }) {
      if (items[itemIndex]?.[questionIndex] !== undefined)
        Object.assign(played, { item: itemIndex, question: questionIndex });
      keep();
      draw();
      main.scrollTop = 0;
      tell('QUESTION_CHANGED', { controls: controls(), navigation: navigation() });
    },
    // The order counts: check settles the result, keep saves it, and draw comes before controls,
    // which measures the new height. A first miss with two tries tells isCorrect false, canAttempt
    // true and attemptsCount 1.
    SUBMIT_QUESTION() {
      const { right, done, tries } = check(placeNow());
      keep();
      draw();
      const attempt = { isCorrect: right, canAttempt: !done, attemptsCount: tries, canRevealAnswer: true };
      tell('QUESTION_SUBMITTED', { controls: controls(), navigation: navigation(), attempt });
    },
    // Empties the answer for another go but leaves tries, so clearing does not win back a try.
    ENABLE_QUESTION() {
      Object.assign(answerAt(placeNow()), { value: '', wrong: false });
      keep();
      draw();
      tell('QUESTION_ENABLED', { controls: controls() });
    },
    SCROLL_QUESTION() {
      // Moves by four fifths of the view, so the last lines read stay in sight at the top.
      main.scrollTop += 0.8 * main.clientHeight;
      tell('QUESTION_SCROLLED', { controls: controls() });
    },
    SHOW_HINTS() {
      answerAt(placeNow()).hints += 1;
      keep();
      draw();
      // The list of hints is the last thing draw appends, so this brings the newest hint into
      // view.
      section.lastElementChild?.scrollIntoView({ block: 'nearest' });
      tell('HINTS_SHOWN', { controls: controls() });
    },
    SUBMIT_SHEET() {
      // Each message is used once: with two in fail, the first two submits fail and the third goes
      // through. A failed one leaves the answers unchecked.
      const message = fails.shift();
      if (message !== undefined) return tell('SHEET_SUBMISSION_FAILED', { message });
      const all = request?.questions.map((_, place) => place) ?? [];
      // What was chosen and never checked counts, too.
      for (const place of all) if (answerAt(place).value && !answerAt(place).tries) check(place);
      keep();
      const given = all.map(answerAt);
      const attemptData = {
        questionsMap: Object.fromEntries(given.map((answer, place) => [idOf(place), answer])),
        attemptedQuestions: given.filter(({ tries }) => tries).length,
        correctAnswers: given.filter(({ right }) => right).length,
      };
      tell('SHEET_SUBMITTED', { attemptData });
    },
  };

  // Speaks up only when the end comes into or goes out of reach. Its call of controls updates
  // wasLong, so further scrolling on the same side stays silent.
  const readOn = () => {
    if (request && isWhole && isLong() !== wasLong) tell('QUESTION_READ', { controls: controls() });
  };
  main.addEventListener('scroll', readOn);
  window.addEventListener('resize', readOn);

  document.addEventListener('TLAPP_EVENT', async (event) => {
    const { name, data: escaped } = (event as CustomEvent<{ name: string; data: string }>).detail;
    const data: Data = JSON.parse(unescape(escaped));
    // Whoever holds the service's answer holds the page's, too.
    await send('heard', { name, data });
    // INIT brings its own request, so its delay and silence hold before anything is stored; later
    // events use the stored one.
    const { delay, silent } = data.signedRequest?.request ?? request ?? {};
    if (silent?.includes(name)) return;
    if (delay?.[name]) await wait(delay[name]);
    answers[name]?.(data);
  });

  // A phone runs the app's script by itself; a browser leaves it to the page.
  window.addEventListener('message', ({ source, origin, data }) => {
    if (source !== window.parent || !appOrigins.includes(origin) || typeof data?.run !== 'string') return;
    // A script element made this way runs as soon as it is appended, so it can be removed at once.
    const script = line('script', data.run);
    document.head.append(script);
    script.remove();
  });
  tell('READY');
}

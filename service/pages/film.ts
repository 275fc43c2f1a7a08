/*
 * Builds a page with an animated SVG that behaves like a small video player. Everything moves by
 * CSS alone; the script only toggles the class `plays` on `main`, and the styles follow from it.
 * The same button starts and pauses, and its label changes along with the class. The other button
 * goes in and out of full screen.
 */
import { styledPage } from './page.ts';

/**
 * Without `plays` all animations are paused, not removed, so they go on from where they stopped.
 * While playing, the start button is invisible but still takes touches, which is how one pauses.
 * The numbers turn around 160, 90, the planet's centre.
 */
const STYLE = `
  html, body { height: 100%; background: #0a47c2 }
  main { position: relative; height: 100%; overflow: hidden }
  svg { display: block; width: 100%; height: 100% }
  main:not(.plays) svg * { animation-play-state: paused !important }
  button { position: absolute; border: 0; border-radius: 50%; color: #2b2b2b; background: #fff }
  .start { inset: 0; margin: auto; width: 64px; height: 64px; font-size: 24px }
  .full { right: 8px; bottom: 8px; width: 40px; height: 40px }
  .full i { display: block; width: 14px; height: 10px; margin: auto; border: 2px solid; border-radius: 2px }
  .plays .start { opacity: 0 }
  .a { animation: fly 6s linear infinite }
  .b { animation: spin 6s linear infinite; transform-origin: 160px 90px }
  .c { animation: glow 1.5s ease-in-out infinite alternate }
  @keyframes fly { 0% { transform: translate(-60px, 60px) } 100% { transform: translate(340px, -50px) } }
  @keyframes spin { to { transform: rotate(360deg) } }
  @keyframes glow { to { opacity: 0.2 } }`;

/**
 * Steps with a remainder scatter the stars without chance, the same at each load: star 4 lands at
 * 12, 8. Negative delays start them partway through the glow, so they don't blink together.
 */
const stars = Array.from({ length: 24 }, (_, i) => {
  const [x, y] = [(i * 83) % 320, (i * 47) % 180];
  return `<circle class="c" cx="${x}" cy="${y}" r="${1 + (i % 3) / 2}" fill="#fff" style="animation-delay:-${(i % 5) / 3}s"/>`;
}).join('');

/** A short drawn clip: numbers circle a planet, and a rocket flies by. It starts when somebody touches it. */
export const film = () =>
  styledPage(
    'Film',
    STYLE,
    `<main><svg viewBox="0 0 320 180" preserveAspectRatio="xMidYMid slice" aria-hidden="true">${stars}
<circle cx="160" cy="90" r="34" fill="#ffba07"/><circle cx="150" cy="82" r="9" fill="#ffcf56"/>
<g class="b" fill="#fff" font-size="20" font-weight="700" text-anchor="middle"><text x="160" y="36">3</text><text x="226" y="98">5</text><text x="160" y="158">8</text><text x="94" y="98">13</text></g>
<g class="a"><path d="M60 90c20-14 38-14 52 0-14 14-32 14-52 0Z" fill="#fff"/><path d="M60 90l-18-7 6 7-6 7z" fill="#ff7e3b"/><circle cx="92" cy="90" r="4" fill="#1eb5f0"/></g>
</svg><button class="start" aria-label="Play">▶</button><button class="full" aria-label="Full screen"><i></i></button></main>
<script>
  const film = document.querySelector('main');
  const start = document.querySelector('.start');
  start.onclick = () => start.setAttribute('aria-label', film.classList.toggle('plays') ? 'Pause' : 'Play');
  document.querySelector('.full').onclick = () => document.fullscreenElement ? document.exitFullscreen() : film.requestFullscreen?.();
</script>`,
  );

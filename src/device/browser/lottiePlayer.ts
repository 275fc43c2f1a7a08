import lottie from 'lottie-web/build/player/lottie_light';

export type LottiePlayer = {
  play(from?: number, to?: number): void;
  pause(): void;
  resume(): void;
  reset(): void;
  show(progress: number): void;
  set(options: { loop: boolean; speed: number }): void;
  destroy(): void;
};

export function lottiePlayer(
  container: HTMLElement,
  source: object,
  resizeMode: 'contain' | 'cover',
  onFinish: () => void,
): LottiePlayer {
  const animation = lottie.loadAnimation({
    container,
    renderer: 'svg',
    autoplay: false,
    // The player writes into what it is given.
    animationData: structuredClone(source),
    rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
  });
  // Between its own frames there is nothing new to see, and each costs as much as a frame.
  animation.setSubframe(false);
  // Smooth enough for the eye, and half the work of the films drawn for 60 frames a second.
  const step = Math.max(1, Math.round(animation.frameRate / 30));
  animation.addEventListener('complete', onFinish);
  return {
    play(from, to) {
      if (from !== undefined && to !== undefined) return animation.playSegments([from, to], true);
      animation.resetSegments(true);
      animation.goToAndPlay(0, true);
    },
    pause: () => animation.pause(),
    resume: () => animation.play(),
    reset() {
      animation.resetSegments(true);
      animation.goToAndStop(0, true);
    },
    show(progress) {
      const last = animation.totalFrames - 1;
      const frame = Math.min(Math.max(progress, 0), 1) * last;
      animation.goToAndStop(frame < last ? frame - (frame % step) : last, true);
    },
    set({ loop, speed }) {
      animation.loop = loop;
      animation.setSpeed(speed);
    },
    destroy: () => animation.destroy(),
  };
}

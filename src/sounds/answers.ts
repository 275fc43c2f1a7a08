/*
 * Loads both answer sounds once, when the module is first imported; playing and stopping work on
 * these same two.
 */
import { sounds } from '../device/sounds';
import correct from './correct_attempt.wav';
import incorrect from './incorrect_attempt.wav';

const right = sounds.load(correct);
const wrong = sounds.load(incorrect);

export const playCorrect = () => right.play();
export const playIncorrect = () => wrong.play();

/** Whoever has left hears nothing more. */
export function stopAnswerSounds() {
  right.stop();
  wrong.stop();
}

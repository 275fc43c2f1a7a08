/** Moves the face; `done` only when it arrives, not when another move takes over. */
export type Face = { sink(done: () => void): void; rise(done: () => void): void };

/**
 * A key's press: the face sinks whole, rises when the finger is off, and only then does the button act. Fingers send
 * press-in, press and press-out; a screen reader sends the press alone, while the face rests.
 */
export function makePressDepth(face: Face) {
  let holding = false;
  let resting = true;
  let isDown = false;
  let pressed = false;
  let action: (() => void) | undefined;

  const actOnce = () => {
    if (!pressed) return;
    pressed = false;
    action?.();
  };
  const rise = () => {
    isDown = false;
    face.rise(() => {
      resting = true;
      actOnce();
    });
  };
  return {
    /** What a press does; nothing once the button has gone. */
    setAction(next?: () => void) {
      action = next;
    },
    pressIn() {
      holding = true;
      resting = false;
      face.sink(() => {
        isDown = true;
        if (!holding) rise();
      });
    },
    press() {
      pressed = true;
      if (resting) actOnce();
    },
    pressOut() {
      holding = false;
      if (isDown) rise();
    },
    /** The button was disabled under the finger: the face comes up, and nothing happens. */
    giveUp() {
      pressed = false;
      holding = false;
      if (isDown) rise();
    },
  };
}

/** A failure whose message is all that has to be said: a port in use, a wrong setting, no browser. */
export class PlainError extends Error {}

/** Runs a script; a plain failure is one line, and every failure ends with an exit code. */
export const run = (script: () => Promise<unknown>) =>
  script().catch((error: unknown) => {
    console.error(error instanceof PlainError ? error.message : error);
    process.exit(1);
  });

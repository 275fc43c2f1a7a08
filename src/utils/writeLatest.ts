/**
 * Gives a function that writes what holds at that moment. While one write is under way, all later ones become a single
 * one after it, so that an older state never ends up on top. Failures are left to the next write.
 */
export function writeLatest(write: () => Promise<void>): () => Promise<void> {
  let isWriting = false;
  let isOutdated = false;
  return async () => {
    isOutdated = true;
    if (isWriting) return;
    isWriting = true;
    while (isOutdated) {
      isOutdated = false;
      try {
        await write();
      } catch {}
    }
    isWriting = false;
  };
}

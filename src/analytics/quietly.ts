/** Analytics is called from presses and from the login: nothing that goes wrong in it may reach them. */
export function quietly(work: () => void): void {
  try {
    work();
  } catch {}
}

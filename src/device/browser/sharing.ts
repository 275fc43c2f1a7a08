type Answer = 'open' | 'done' | 'error';

let next: Answer = 'done';
const open = new Set<(answer: Answer) => void>();

/** Ends the shares that are open, or says how the next one goes. */
export function playShare(answer: Answer) {
  if (answer === 'open' || open.size === 0) {
    next = answer;
    return;
  }
  for (const end of open) end(answer);
  open.clear();
}

/** Settles when the person is through with the share sheet. */
export async function sharing(): Promise<void> {
  const set = next;
  next = 'done';
  const answer = set === 'open' ? await new Promise<Answer>((end) => open.add(end)) : set;
  if (answer === 'error') throw new Error('The share failed');
}

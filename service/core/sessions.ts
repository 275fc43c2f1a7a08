type Session = { parentId: string; access: string; refresh: string; isThin: boolean };

/** Who is signed in. Only the newest pair of tokens of a session is good. */
export class Sessions {
  #last = 0;
  #open: Session[] = [];
  #owners = new Map<string, string>();

  start(parentId: string, isThin = false) {
    const session = { parentId, access: '', refresh: '', isThin };
    this.#open.push(session);
    return this.#freshPair(session);
  }

  renew(refresh: unknown) {
    const session = this.#open.find((one) => one.refresh && one.refresh === refresh);
    return session && this.#freshPair(session);
  }

  parentOf(access: unknown) {
    return this.#open.find((one) => one.access && one.access === access)?.parentId;
  }

  /** Whether this token's owner has asked for the thinnest answers. */
  isThin(token: unknown) {
    return this.#open.some((one) => one.isThin && token && (one.access === token || one.refresh === token));
  }

  /** Also for tokens that have ended. */
  ownerOf(token: unknown) {
    return this.#owners.get(String(token));
  }

  end(access: unknown) {
    this.#open = this.#open.filter((one) => one.access !== access);
  }

  expire(what: 'access' | 'both') {
    if (what === 'both') this.#open = [];
    for (const session of this.#open) session.access = '';
  }

  #freshPair(session: Session) {
    this.#last += 1;
    session.access = `at-${this.#last}`;
    session.refresh = `rt-${this.#last}`;
    this.#owners.set(session.access, session.parentId).set(session.refresh, session.parentId);
    return { ...session };
  }
}

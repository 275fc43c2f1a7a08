import { STORE_KEY } from '../../constants/config';
import type { TextStore } from '../../device/storage.types';
import { longTexts } from './longTexts';
import { migrate, VERSION } from './migrations';
import { fromText, type Slice, type Slices, toText } from './storedForm';
import { hasTokens, tokenKeeper, withoutTokens, withTokens } from './tokens';

const KEY = `persist:${STORE_KEY}`;
/** Takes the place of an entry that the phone won't give back: Android stores texts of 2 MB, but can't read them. */
const BESIDE = `${KEY}/beside`;
/** A text that could not be opened, until somebody has signed in again. */
const ASIDE = `${KEY}/unreadable`;
const READ_ATTEMPTS = 5;
const PAUSE = 1000;

const pause = (time: number) => new Promise((done) => setTimeout(done, time));

export type Places = { storage: TextStore; keyStore: TextStore };

function open(text: string, kept: string | null): Slices {
  const { slices, version } = fromText(text);
  const { auth, ...others } = slices;
  const signedIn = auth && withTokens(auth, kept);
  const { auth: today, ...rest } = migrate(signedIn ? { ...others, auth: signedIn } : others, version);
  // An update takes the access token: without the other one no request would pass, not even a logout.
  return today && (!today.loggedIn || hasTokens(today)) ? { ...rest, auth: today } : rest;
}

/** The one entry that the store's state has on the phone, and its tokens in the key store. */
export function storedEntry({ storage, keyStore }: Places) {
  const texts = longTexts(storage);
  const tokens = tokenKeeper(keyStore);
  let key = KEY;
  let written: string | null = null;
  /** False while a state lies there that was neither opened nor put aside. */
  let mayOverwrite = false;
  /** A family is signed in there whose tokens can't be read: they may be at the next start, if nobody signs in before. */
  let isLocked = false;
  let isSignedIn = false;

  async function putAside() {
    const text = await texts.get(key);
    if (text !== null) await texts.set(ASIDE, text);
    mayOverwrite = true;
  }

  /** Waits for a slow storage as long as it takes; one that refuses is asked again. */
  async function read() {
    for (let attempt = 1; attempt <= READ_ATTEMPTS; attempt++) {
      try {
        // Asked for together: the page is white until the last of them is here.
        const own = texts.get(KEY);
        own.catch(() => {});
        const secrets = tokens.read().then(
          (kept) => ({ kept, isRefused: false }),
          (error) => {
            // Android can lose the use of a key for good: only the tokens are gone then.
            if (attempt === READ_ATTEMPTS) return { kept: null, isRefused: true };
            throw error;
          },
        );
        const [beside, found] = await Promise.all([texts.get(BESIDE), secrets]);
        key = beside === null ? KEY : BESIDE;
        return { text: beside ?? (await own), ...found };
      } catch {
        await pause(PAUSE);
      }
    }
  }

  return {
    /** Today's slices; none when nothing is stored or can be read. */
    async load(): Promise<Slices> {
      const found = await read();
      if (!found) return {};
      written = found.text;
      try {
        const slices = found.text === null ? {} : open(found.text, found.kept);
        // iOS keeps the key store when the app is removed.
        if (found.text === null) await tokens.forget();
        mayOverwrite = true;
        isLocked = found.isRefused && found.text !== null && !slices.auth;
        isSignedIn = Boolean(slices.auth?.loggedIn);
        return slices;
      } catch {
        await putAside().catch(() => {});
        return {};
      }
    },

    async save(slices: Slices) {
      const auth: Slice = slices.auth ?? {};
      if (isLocked && !auth.loggedIn) return;
      isLocked = false;
      const isBack = Boolean(auth.loggedIn) && !isSignedIn && mayOverwrite;
      if (!mayOverwrite) {
        // What lies there may be read at the next start, and is worth more than a signed-out state.
        if (!auth.loggedIn) return;
        await putAside().catch(() => {
          key = BESIDE;
          mayOverwrite = true;
        });
      }
      const text = toText({ ...slices, auth: withoutTokens(auth) }, VERSION);
      // Killed in between, the app finds the newer tokens: a used refresh token would sign the family out.
      if (hasTokens(auth)) await tokens.keep(auth);
      if (text !== written) await texts.set(key, text);
      written = text;
      if (!hasTokens(auth)) await tokens.forget();
      // The family is back: whatever could not be opened is of no use to anybody.
      if (isBack) await texts.remove(ASIDE);
      isSignedIn = Boolean(auth.loggedIn);
    },
  };
}

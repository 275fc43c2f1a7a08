/** `cancelled`: the person closed the kit's own dialog. */
export type SignInAnswer =
  { kind: 'token'; token: string } | { kind: 'cancelled' } | { kind: 'failed'; message: string };

export type SignInKit = {
  /** Whether this build has the vendor's keys. */
  isBuiltIn: boolean;
  available(): Promise<boolean>;
  signIn(): Promise<SignInAnswer>;
  signOut(): Promise<void>;
};

export type SignInKits = {
  google(options: { webClientId: string; iosClientId: string }): SignInKit;
  facebook(): SignInKit;
  apple(): SignInKit;
};

/** Texts of one-time-code messages, Android only. */
export type SmsReader = { subscribe(listener: (text: string) => void): () => void };

/** Google's services on Android phones: its sign-in and the reading of messages need them. */
export type PlayServices = { available(): Promise<boolean> };

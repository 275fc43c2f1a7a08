/** What the phone's dialogs answer next, as tests set it. */
export const answers: {
  tracking: string;
  /** By kit: an address, "cancel" or "error". */
  signIn: Record<string, string | undefined>;
  /** "photo", "cancel", or what went wrong. */
  pick: string | undefined;
  /** Whether the store has a prompt of its own on this phone. */
  storeReview: boolean;
  capture: 'error' | undefined;
  /** Whether WhatsApp is on this phone. */
  whatsApp: boolean;
} = {
  tracking: 'authorized',
  signIn: {},
  pick: undefined,
  storeReview: true,
  capture: undefined,
  whatsApp: true,
};

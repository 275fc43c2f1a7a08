export type Share = {
  /** The system's share sheet. A cancel is no failure. */
  open(content: { text?: string; file?: string; type?: string }): Promise<void>;
  /** Straight to WhatsApp, one file. */
  whatsApp(file: string, type: string): Promise<void>;
  /** Android: whether WhatsApp is there to share to. */
  hasWhatsApp(): Promise<boolean>;
};

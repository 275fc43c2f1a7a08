export type SubmitStep = 'add mobile' | 'verify' | 'book';

type Given = {
  /** The number that the account has, and whether it is checked. */
  phone?: string;
  isVerified: boolean;
  /** What stands in the form. */
  mobile: string;
  /** "NO": there will be no class, so no number is checked for it. */
  laptop: string;
};

/** What stands between the form and its booking. */
export function submitStep({ phone, isVerified, mobile, laptop }: Given): SubmitStep {
  if (!phone) return 'add mobile';
  if (isVerified) return 'book';
  if (mobile !== phone) return 'add mobile';
  return laptop === 'NO' ? 'book' : 'verify';
}

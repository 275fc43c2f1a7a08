import parsePhoneNumber from 'libphonenumber-js/min';

const INVALID_MOBILE = 'Invalid Mobile';

/** What is wrong with a number as typed, or null. */
export function validateMobile(typed: string, dialCode: string): string | null {
  const number = typed.trim();
  const isNumber = /^[0-9]{4,15}$/.test(number) && parsePhoneNumber(`+${dialCode}${number}`)?.isValid();
  return isNumber ? null : INVALID_MOBILE;
}

/**
 * A number as the service knows it. Britons write 07400 123456, some begin with 0044 or 44: all of them are reached at
 * +44 7400123456. What is no number yet stays as it is.
 */
export function nationalNumber(digits: string, dialCode: string): string {
  const readings = [`+${dialCode}${digits}`, `+${digits.replace(/^00/, '')}`].map((text) => parsePhoneNumber(text));
  const phone = readings.find((one) => one?.countryCallingCode === dialCode && one.isValid());
  return phone?.nationalNumber ?? digits;
}

const CAMPAIGN_DIAL_CODES = new Set(
  '91 92 977 880 20 98 964 972 962 961 970 963 90 965 966 974 973 968 967 971'.split(' '),
);

/** Canada shares its dial code with countries that the campaign is not for: there the number decides. */
export const getCampaignCoverAvailability = (dialCode: string | number, phone?: string | null): boolean =>
  CAMPAIGN_DIAL_CODES.has(String(dialCode)) ||
  Boolean(phone && parsePhoneNumber(`+${dialCode}${phone}`)?.country === 'CA');

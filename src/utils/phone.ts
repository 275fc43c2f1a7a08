import parsePhoneNumber from 'libphonenumber-js/min';

const INVALID_MOBILE = 'Invalid Mobile';

/** What is wrong with a number as typed, or null. */
export function validateMobile(typed: string, dialCode: string): string | null {
  const number = typed.trim();
  const isNumber = /^[0-9]{4,15}$/.test(number) && parsePhoneNumber(`+${dialCode}${number}`)?.isValid();
  return isNumber ? null : INVALID_MOBILE;
}

/**
 * Takes off the country's code, which stands beside the field already. A number that is valid as typed stays so to the digit:
 * who has always written 07400 123456 may be known by just that.
 */
export function withoutDialCode(digits: string, dialCode: string): string {
  if (validateMobile(digits, dialCode) === null) return digits;
  const phone = parsePhoneNumber(`+${digits.replace(/^00/, '')}`);
  return phone?.countryCallingCode === dialCode && phone.isValid() ? phone.nationalNumber : digits;
}

const CAMPAIGN_DIAL_CODES = new Set(
  '91 92 977 880 20 98 964 972 962 961 970 963 90 965 966 974 973 968 967 971'.split(' '),
);

/** Canada shares its dial code with countries that the campaign is not for: there the number decides. */
export const getCampaignCoverAvailability = (dialCode: string | number, phone?: string | null): boolean =>
  CAMPAIGN_DIAL_CODES.has(String(dialCode)) ||
  Boolean(phone && parsePhoneNumber(`+${dialCode}${phone}`)?.country === 'CA');

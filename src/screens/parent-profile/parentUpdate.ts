import type { ParentRecord } from '../../constants/records';
import { isEmailValid } from '../../utils/email';
import { validateMobile } from '../../utils/phone';

export type ParentFields = { name: string; phone: string; email: string };

/** The service may write null for what it doesn't know. */
export const fieldsOf = ({ name, phone, email }: Partial<ParentRecord>): ParentFields => ({
  name: name ?? '',
  phone: phone ?? '',
  email: email ?? '',
});

export const changesOf = (fields: ParentFields, stored: ParentFields): Partial<ParentFields> =>
  Object.fromEntries(Object.entries(fields).filter(([name, value]) => value !== stored[name as keyof ParentFields]));

export const hasChanged = (fields: ParentFields, stored: ParentFields) =>
  Object.keys(changesOf(fields, stored)).length > 0;

/** Another country with the same number is no change. */
export const canSave = (fields: ParentFields, stored: ParentFields, dialCode: string) =>
  isEmailValid(fields.email) &&
  fields.name.trim() !== '' &&
  fields.phone !== '' &&
  validateMobile(fields.phone, dialCode) === null &&
  hasChanged(fields, stored);

/**
 * What stays goes not out again: a number or address would have to be verified anew, and what was changed on another phone
 * would be taken back. A number goes with its country.
 */
export function parentUpdateBody(fields: ParentFields, stored: ParentFields, dialCode: string, isPicked = false) {
  const changes = changesOf(fields, stored);
  const isMoved = isPicked || changes.phone !== undefined;
  return { action: 'update_attributes', attributes: { ...changes, ...(isMoved && { country_code: dialCode }) } };
}

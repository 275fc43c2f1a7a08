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

export const hasChanged = (fields: ParentFields, stored: ParentFields) =>
  fields.name !== stored.name || fields.email !== stored.email || fields.phone !== stored.phone;

/** Another country with the same number is no change. */
export const canSave = (fields: ParentFields, stored: ParentFields, dialCode: string) =>
  isEmailValid(fields.email) &&
  fields.name.trim() !== '' &&
  fields.phone !== '' &&
  validateMobile(fields.phone, dialCode) === null &&
  hasChanged(fields, stored);

/** A number or address that stays goes not out again: it would have to be verified anew. */
export const parentUpdateBody = (fields: ParentFields, stored: ParentFields, dialCode: string) => ({
  action: 'update_attributes',
  attributes: {
    name: fields.name,
    country_code: dialCode,
    ...(fields.phone !== stored.phone && { phone: fields.phone }),
    ...(fields.email !== stored.email && { email: fields.email }),
  },
});

/*
 * Shapes parents and children for answers, and applies changes to a parent. The stored parent
 * holds fields that parentRecord leaves out, so the other functions send a parent through it.
 * Children refer to their parent by id, and the link is resolved anew for each answer.
 */
import type { Child, Parent } from '../families/types.ts';
import type { Memory } from './memory.ts';

export const parentRecord = ({ cf_ipcountry, numdojo_reminder, ...record }: Parent) => record;

/** A new number or address has to be checked anew. */
export function changeParent(
  parent: Parent,
  attributes: Partial<Pick<Parent, 'name' | 'phone' | 'country_code' | 'email'>>,
) {
  const {
    name = parent.name,
    email = parent.email,
    phone = parent.phone,
    country_code = parent.country_code,
  } = attributes;
  // "Ana Maria Silva" gives "Ana" and "Maria Silva"; a single word leaves the last name empty.
  const [first_name = '', ...others] = name.split(' ');
  // Both comparisons need the old values, so they come before Object.assign. An attribute left out
  // defaults to the stored one and keeps its check.
  if (email !== parent.email) parent.is_email_verified = false;
  if (phone !== parent.phone || country_code !== parent.country_code) parent.is_phone_verified = false;
  Object.assign(parent, { name, first_name, last_name: others.join(' '), email, phone, country_code });
  return parentRecord(parent);
}

export const childRecord = (data: Memory['data'], { parent_id, ...child }: Child) => {
  // With no such parent the spread adds nothing, and the record simply lacks `parent`.
  const parent = data.parents[parent_id];
  return { ...child, ...(parent && { parent: parentRecord(parent) }) };
};

export const childrenOf = (data: Memory['data'], parentId: string) =>
  Object.values(data.students).filter((child) => child.parent_id === parentId);

export const loginResponse = (
  { data }: Pick<Memory, 'data'>,
  { parentId, access, refresh }: { parentId: string; access: string; refresh: string },
) => {
  // The cast checks nothing: an unknown id throws at the destructuring below, so callers make sure
  // that the parent exists.
  const parent = data.parents[parentId] as Parent;
  // numdojo_reminder and cf_ipcountry are given here on their own, because parentRecord removes
  // them.
  const { first_name, last_name, email, phone, country_code, is_email_verified, numdojo_reminder } = parent;
  return {
    id: parent.id,
    access_token: access,
    refresh_token: refresh,
    cf_ipcountry: parent.cf_ipcountry,
    user_data: { first_name, last_name, email, phone, country_code, is_email_verified, numdojo_reminder },
    parent: parentRecord(parent),
    students: childrenOf(data, parentId).map((child) => childRecord(data, child)),
  };
};

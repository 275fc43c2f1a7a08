import type { Id, ParentRecord, StudentProduct, StudentRecord } from '../../src/constants/records.ts';

/** A parent as the service keeps it; `parentRecord` is what the app gets. */
export type Parent = Required<ParentRecord> & {
  id: string;
  first_name: string;
  last_name: string;
  /** The country that logins come from. */
  cf_ipcountry: string;
  numdojo_reminder: string | null;
};

/** The service says null for nothing. */
type Sent<T> = { [Key in keyof T]: T[Key] | null };
export type Product = Sent<StudentProduct> & { product: string };

type Unknown = 'date_of_birth' | 'school' | 'board';

/** A child as the service keeps it: the parent stands beside it, not in it. */
export type Child = Omit<StudentRecord, 'parent' | 'id' | 'intel_enrollment_id' | 'products' | Unknown> & {
  products?: Product[];
} & Sent<Pick<StudentRecord, Unknown>> & {
    id: Id;
    parent_id: string;
    intel_enrollment_id: Id;
  };

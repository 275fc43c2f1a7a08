import type { LoginResponse, ParentRecord, StudentRecord, UserData } from '../../../constants/records';
import { every, flag, id, list, must, number, record, type Shape, text, textOrNumber } from '../../requests/accept';

// What the sign-in takes over outlives restarts: a strange answer would stop the app at each. Its types stand in
// constants/records.ts, and these are held to them.

/** What any answer about the parent may name. */
export const contact = {
  name: text,
  email: text,
  phone: text,
  country_code: text,
  is_email_verified: flag,
  is_phone_verified: flag,
  ref_link: text,
};

const parent: Shape<ParentRecord> = record({ id: must(id), ...contact });

export const enrolledCourse = record({
  id: must(id),
  course_type: text,
  course_activation_status: text,
  enrollment_type: text,
  teacher: record({ id: must(id), first_name: text, last_name: text, profile_pic_url: text }),
});

const teacherProfile = record({
  teacher: record({ first_name: text, last_name: text, gender: text }),
  profile_pic_url: text,
  about_me: text,
  expertise: text,
  quote: text,
  testimonials: list(record({ content: must(text), by: text, loc: text })),
});

const product = record({
  product: must(text),
  last_demoed_on: number,
  teacher_profile: teacherProfile,
});

export const student: Shape<StudentRecord> = record({
  id: must(id),
  name: text,
  grade: textOrNumber,
  date_of_birth: text,
  school: text,
  board: text,
  username: text,
  profile_pic_url: text,
  avatar: record({ avatar_name: text, url: text }),
  intel_enrollment_id: id,
  enrolled_courses: list(enrolledCourse),
  products: list(product),
  demo_product_grade_qualifier: record({}),
  parent,
});

/** All children or none: one who is left out would be gone from the phone. */
export const students = every(student);

const userData: Shape<UserData> = record({
  ...contact,
  first_name: text,
  last_name: text,
  numdojo_reminder: text,
});

/** Null before there is a first child. */
const parentOrNone: Shape<ParentRecord | null> = (value) => (value === null ? null : parent(value));

const both = { parent: must(parentOrNone), students: must(students) };

export const family = record(both);

export const session: Shape<LoginResponse> = record({
  ...both,
  id: must(id),
  access_token: must(text),
  refresh_token: text,
  user_data: must(userData),
  cf_ipcountry: text,
});

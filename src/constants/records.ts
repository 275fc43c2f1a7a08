import {
  type Accepted,
  every,
  flag,
  id,
  list,
  moment,
  must,
  number,
  record,
  text,
  textOrNumber,
} from '../utils/accept';

// The family, as the sign-in brings it. It outlives restarts: a strange answer would stop the app at each.

/** An id as the service sends it. Compare ids as text. */
export type Id = string | number;

const contact = {
  /** First name, one blank, last name. */
  name: text,
  email: text,
  phone: text,
  /** Dial code without "+". */
  country_code: text,
  is_email_verified: flag,
  is_phone_verified: flag,
  /** The parent's referral link. */
  ref_link: text,
};

const parent = record({ ...contact, id });
/** The store's own has an id, also where an answer gives none. */
export type ParentRecord = Accepted<typeof parent> & { id: Id };

const userData = record({ ...contact, first_name: text, last_name: text, numdojo_reminder: text });
export type UserData = Accepted<typeof userData>;

/** What a change of the parent brings may be short: what it doesn't name stays as it is. */
export const changedParent = userData;

export const enrolledCourse = record({
  id: must(id),
  course_type: text,
  classes_per_week: number,
  course_activation_status: text,
  enrollment_type: text,
  teacher: record({
    id: must(id),
    first_name: text,
    last_name: text,
    gender: text,
    profile_pic_url: text,
    chat_enabled: flag,
  }),
});
export type EnrolledCourse = Accepted<typeof enrolledCourse>;

const teacherProfile = record({
  /** Absent while no teacher is assigned. */
  teacher: record({ first_name: text, last_name: text, gender: text }),
  profile_pic_url: text,
  about_me: text,
  expertise: text,
  no_of_classes: number,
  quote: text,
  testimonials: list(record({ content: must(text), by: text, loc: text })),
});
export type TeacherProfile = Accepted<typeof teacherProfile>;

/** One of a child's two products, with the state of its demo class. */
const product = record({
  /** One of `PRODUCT_TYPES`. */
  product: must(text),
  /** Start of the demo class, booked or held, in Unix seconds. */
  last_demoed_on: moment,
  can_schedule: flag,
  /** False when the parent answered that there is no laptop. */
  device_availability: flag,
  enrolled: flag,
  can_reschedule: flag,
  is_rescheduled: flag,
  rsvp_status: flag,
  added_to_calendar: flag,
  teacher_profile: teacherProfile,
});
export type StudentProduct = Accepted<typeof product>;

export const student = record({
  id: must(id),
  name: text,
  /** "5", or 5. */
  grade: textOrNumber,
  date_of_birth: text,
  school: text,
  board: text,
  username: text,
  profile_pic_url: text,
  avatar: record({ avatar_name: text, url: text }),
  /** Takes live classes. */
  enrolled_in_intel: flag,
  /** Who the child is for the live classes; empty without an enrolment. */
  intel_enrollment_id: id,
  enrolled_courses: list(enrolledCourse),
  enrolled_courses_awaiting_preferences: flag,
  products: list(product),
  demo_laptop_qualifier: flag,
  demo_product_grade_qualifier: record({ MATH: flag, CODING: flag }),
  parent,
  is_student_reschedule_enabled: flag,
  show_attendance_flag: flag,
  get_whatsapp_notification: flag,
});
export type StudentRecord = Accepted<typeof student>;

/** All children or none: one who is left out would be gone from the phone. */
export const students = every(student);

/** `parent` may be missing or empty, as before there is a first child. */
export const family = record({ parent, students: must(students) });

const account = {
  refresh_token: text,
  user_data: userData,
  /** The country that the service saw the login come from. */
  cf_ipcountry: text,
};

/** The answer to a login and to a checked code. `id` is the parent's user id. */
export const session = record({
  ...account,
  id: must(id),
  access_token: must(text),
  parent,
  students: must(students),
});
export type LoginResponse = Accepted<typeof session>;

/** A renewal answers the same, but its tokens count whatever else it lacks: the old ones are spent. */
export const renewedSession = record({ ...account, id, access_token: text, parent, students });
export type RenewedSession = Accepted<typeof renewedSession>;

/*
 * Makes the sample parents and their children, each set as a record keyed by id. newParent and
 * newChild fill in a complete record from a few given fields, and what the caller gives replaces
 * the defaults. A child points to its parent by parent_id, and its intel_enrollment_id is the key
 * under which meetings and reschedules are kept, as with 'enr-101'. Each call of parents or
 * students builds new records, though the course constants inside them are shared.
 */
import type { EnrolledCourse, Id } from '../../src/constants/records.ts';
import { HERE, NEXT_DOOR } from '../core/origins.ts';
import type { Child, Parent, Product } from './types.ts';

/**
 * Keys become strings, so the child with the number 40001 is found under '40001'. Such
 * whole-number keys also come first when the record is listed, ahead of 'st-101', whatever the
 * order of the array. Of two records with the same id the later one stays.
 */
const byId = <T extends { id: Id }>(all: T[]): Record<string, T> => Object.fromEntries(all.map((one) => [one.id, one]));

/**
 * A product can be scheduled exactly when the child is not enrolled.
 */
const product = (name: string, enrolled: boolean): Product => ({
  product: name,
  last_demoed_on: null,
  can_schedule: !enrolled,
  device_availability: null,
  enrolled,
  can_reschedule: false,
  is_rescheduled: false,
  rsvp_status: null,
  added_to_calendar: false,
  teacher_profile: null,
});

/**
 * own is spread last, so it overrides even the derived fields. Those follow from what is given: an
 * email or phone counts as verified as soon as it is there. 'par-2' has only a phone, which leaves
 * its name empty and its email unverified.
 */
export const newParent = ({ id, ...own }: Partial<Parent> & { id: string }): Parent => ({
  id,
  name: [own.first_name, own.last_name].filter(Boolean).join(' '),
  first_name: '',
  last_name: '',
  email: '',
  phone: '',
  country_code: '',
  is_email_verified: Boolean(own.email),
  is_phone_verified: Boolean(own.phone),
  ref_link: `${NEXT_DOOR}/referral?u=${id}`,
  cf_ipcountry: 'GB',
  numdojo_reminder: null,
  ...own,
});

const AVATARS = ['Skyler', 'Flora', 'Grassy', 'Sunny'] as const;
const avatar = (avatar_name: (typeof AVATARS)[number]) => ({
  avatar_name,
  url: `${HERE}/media/pendra_avatars/${avatar_name.toLowerCase()}.png`,
});
/**
 * Takes the digits of the id modulo the four names, so a child keeps the same avatar on every
 * call: 'st-501' gives 501 % 4 = 1, Flora. An id without digits counts as 0, Skyler.
 */
const dealtAvatar = (id: Id) => avatar(AVATARS[Number(String(id).replace(/\D/g, '')) % AVATARS.length] ?? 'Skyler');

/**
 * The fields that newChild has no default for, so that the compiler asks for them.
 */
type Named = Pick<Child, 'id' | 'parent_id' | 'grade'> & { name: string };

export const newChild = ({ id, parent_id, name, grade, ...own }: Partial<Child> & Named): Child => {
  // One flag sets the defaults for rescheduling, attendance and both products, so they agree
  // unless the caller says otherwise.
  const enrolled = own.enrolled_in_intel ?? false;
  // The username joins the first word of the name and the digits of the id: 'Leo Hall' with
  // 'st-301' becomes 'leo301'. The closing spread lets a single default be undone, as for
  // 'st-502', who is enrolled but may not reschedule.
  return {
    id,
    parent_id,
    name,
    grade,
    date_of_birth: null,
    school: null,
    board: null,
    username: `${name.split(' ')[0]?.toLowerCase()}${String(id).replace(/\D/g, '')}`,
    profile_pic_url: '',
    avatar: dealtAvatar(id),
    enrolled_in_intel: enrolled,
    intel_enrollment_id: '',
    is_student_reschedule_enabled: enrolled,
    show_attendance_flag: enrolled,
    get_whatsapp_notification: false,
    demo_laptop_qualifier: true,
    demo_product_grade_qualifier: { MATH: true, CODING: true },
    enrolled_courses_awaiting_preferences: false,
    enrolled_courses: [],
    products: [product('MTH_ONLINE_WT_TCHR', enrolled), product('CODING', enrolled)],
    ...own,
  };
};

/**
 * A pattern for the other maths courses, which copy it and set their own id. The copies are
 * shallow: they all hold this same teacher object, so changing it in one child's course changes it
 * for the others.
 */
const MATHS: EnrolledCourse = {
  id: 'c-1',
  course_type: 'math',
  classes_per_week: 2,
  course_activation_status: 'activated',
  enrollment_type: 'PLUS',
  teacher: {
    id: 't-7',
    first_name: 'Priya',
    last_name: 'Nair',
    gender: 'FEMALE',
    profile_pic_url: '',
    chat_enabled: true,
  },
};
const CODING: EnrolledCourse = {
  id: 'c-2',
  course_type: 'coding',
  classes_per_week: 1,
  course_activation_status: 'activated',
  enrollment_type: '',
  teacher: { id: 't-8', first_name: 'Tom', last_name: 'Hill', gender: 'MALE', profile_pic_url: '', chat_enabled: true },
};

export const parents = () =>
  byId([
    newParent({
      id: 'par-1',
      first_name: 'Maya',
      last_name: 'Rao',
      email: 'maya@example.com',
      phone: '7400123456',
      country_code: '44',
    }),
    newParent({ id: 'par-2', phone: '9876543210', country_code: '91', cf_ipcountry: 'IN' }),
    newParent({
      id: 'par-3',
      first_name: 'Sam',
      last_name: 'Hall',
      email: 'sam@example.com',
      phone: '2025550143',
      country_code: '1',
      cf_ipcountry: 'US',
    }),
    newParent({
      id: 'par-4',
      first_name: 'Lena',
      last_name: 'Berg',
      email: 'lena@example.com',
      phone: '7400654321',
      country_code: '44',
    }),
    newParent({
      id: 'par-5',
      first_name: 'Elena',
      last_name: 'Costa',
      email: 'elena@example.com',
      phone: '7400987654',
      country_code: '44',
    }),
  ]);

/**
 * The set covers different shapes on purpose of its values: ids as text and as numbers, children
 * with and without courses, two maths courses for 'st-501', and courses still awaiting preferences
 * for 'st-503'.
 */
export const students = () =>
  byId([
    newChild({
      id: 'st-101',
      parent_id: 'par-1',
      name: 'Asha Rao',
      grade: '5',
      date_of_birth: '2015-03-05',
      school: 'Hill School',
      board: 'CBSE',
      avatar: avatar('Skyler'),
      enrolled_in_intel: true,
      intel_enrollment_id: 'enr-101',
      enrolled_courses: [MATHS, CODING],
    }),
    newChild({
      id: 'st-102',
      parent_id: 'par-1',
      name: 'Ben Rao',
      grade: '2',
      date_of_birth: '2018-09-21',
      school: 'Hill School',
      avatar: avatar('Sunny'),
    }),
    newChild({ id: 'st-301', parent_id: 'par-3', name: 'Leo Hall', grade: '3', avatar: avatar('Grassy') }),
    newChild({
      id: 40001,
      parent_id: 'par-4',
      name: 'Ida Berg',
      grade: '5',
      date_of_birth: '2015-11-17',
      avatar: avatar('Flora'),
      enrolled_in_intel: true,
      intel_enrollment_id: 90401,
      enrolled_courses: [
        { ...MATHS, id: 41 },
        { ...CODING, id: 42 },
      ],
    }),
    newChild({
      id: 40002,
      parent_id: 'par-4',
      name: 'Max Berg',
      grade: '3',
      date_of_birth: '2017-06-02',
      avatar: avatar('Skyler'),
      enrolled_in_intel: true,
      intel_enrollment_id: 90402,
      enrolled_courses: [{ ...MATHS, id: 43 }],
    }),
    newChild({
      id: 'st-501',
      parent_id: 'par-5',
      name: 'Rita Costa',
      grade: '6',
      enrolled_in_intel: true,
      intel_enrollment_id: 'enr-501',
      enrolled_courses: [
        { ...MATHS, id: 'c-51' },
        { ...MATHS, id: 'c-52', classes_per_week: 1 },
        { ...CODING, id: 'c-53' },
      ],
    }),
    newChild({
      id: 'st-502',
      parent_id: 'par-5',
      name: 'Hugo Costa',
      grade: '4',
      enrolled_in_intel: true,
      intel_enrollment_id: 'enr-502',
      is_student_reschedule_enabled: false,
      enrolled_courses: [{ ...MATHS, id: 'c-54' }],
    }),
    newChild({
      id: 'st-503',
      parent_id: 'par-5',
      name: 'Alma Costa',
      grade: '2',
      enrolled_in_intel: true,
      intel_enrollment_id: 'enr-503',
      enrolled_courses_awaiting_preferences: true,
      enrolled_courses: [
        { ...MATHS, id: 'c-55', course_activation_status: 'awaiting_parent_preferences' },
        { ...CODING, id: 'c-56', course_activation_status: 'awaiting_parent_preferences' },
      ],
    }),
  ]);

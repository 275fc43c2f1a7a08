import { PRODUCT_TYPES } from '../constants/products';
import type { ParentRecord, StudentRecord } from '../constants/records';

/** Stands in while there is no account holder, so that screens can be drawn without one. No request may go out for it. */
export const NO_PARENT: ParentRecord = {
  id: 'fake-id',
  is_phone_verified: false,
  is_email_verified: false,
  ref_link: '',
};

/** The same for a child. */
export const NO_STUDENT: StudentRecord = {
  id: 'fake-id',
  name: 'fake-name',
  date_of_birth: 'fake-dob',
  enrolled_in_intel: false,
  intel_enrollment_id: '',
  demo_laptop_qualifier: true,
  demo_product_grade_qualifier: { MATH: true, CODING: true },
  enrolled_courses_awaiting_preferences: false,
  parent: { id: 'fake-id', ref_link: '' },
  grade: '1',
  profile_pic_url: '',
  avatar: { url: '' },
  enrolled_courses: [
    { id: 'fake-id', course_activation_status: 'activated', classes_per_week: 0, course_type: 'math' },
  ],
  products: [
    {
      product: PRODUCT_TYPES.MATH,
      can_schedule: true,
      enrolled: false,
      added_to_calendar: true,
      can_reschedule: true,
      is_rescheduled: true,
      device_availability: true,
      teacher_profile: {
        about_me: 'fake-about-me',
        expertise: 'fake-expertise',
        no_of_classes: 0,
        profile_pic_url: 'profile_pic_url',
        quote: 'quote',
        teacher: { first_name: 'first_name', gender: 'MALE', last_name: 'last_name' },
        testimonials: [{ content: 'content', by: 'by', loc: 'loc' }],
      },
    },
  ],
  username: 'fake-username',
  get_whatsapp_notification: true,
  is_student_reschedule_enabled: false,
  show_attendance_flag: false,
};

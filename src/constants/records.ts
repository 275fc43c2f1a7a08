/** An id as the service sends it. Compare ids as text. */
export type Id = string | number;

export type ParentRecord = {
  id: Id;
  /** First name, one blank, last name. */
  name?: string;
  email?: string;
  phone?: string;
  /** Dial code without "+". */
  country_code?: string;
  is_email_verified?: boolean;
  is_phone_verified?: boolean;
  /** The parent's referral link. */
  ref_link?: string;
};

export type EnrolledCourse = {
  id: Id;
  course_type?: string;
  classes_per_week?: number;
  course_activation_status?: string;
  enrollment_type?: string;
  teacher?: {
    id: Id;
    first_name?: string;
    last_name?: string;
    gender?: string;
    profile_pic_url?: string;
    chat_enabled?: boolean;
  };
};

export type TeacherProfile = {
  /** Absent while no teacher is assigned. */
  teacher?: { first_name?: string; last_name?: string; gender?: string };
  profile_pic_url?: string;
  about_me?: string;
  expertise?: string;
  no_of_classes?: number;
  quote?: string;
  testimonials?: { content: string; by?: string; loc?: string }[];
};

/** One of a child's two products, with the state of its demo class. */
export type StudentProduct = {
  /** One of `PRODUCT_TYPES`. */
  product: string;
  /** Start of the demo class, booked or held, in Unix seconds. */
  last_demoed_on?: number | null;
  can_schedule?: boolean;
  /** False when the parent answered that there is no laptop. */
  device_availability?: boolean | null;
  enrolled?: boolean;
  can_reschedule?: boolean;
  is_rescheduled?: boolean;
  rsvp_status?: boolean | null;
  added_to_calendar?: boolean;
  teacher_profile?: TeacherProfile | null;
};

export type StudentRecord = {
  id: Id;
  name?: string;
  /** "5", or 5. */
  grade?: Id;
  date_of_birth?: string | null;
  school?: string | null;
  board?: string | null;
  username?: string;
  profile_pic_url?: string;
  avatar?: { avatar_name?: string; url?: string };
  /** Takes live classes. */
  enrolled_in_intel?: boolean;
  /** Who the child is for the live classes; empty without an enrolment. */
  intel_enrollment_id?: Id | null;
  enrolled_courses?: EnrolledCourse[];
  enrolled_courses_awaiting_preferences?: boolean;
  products?: StudentProduct[];
  demo_laptop_qualifier?: boolean;
  demo_product_grade_qualifier?: { MATH?: boolean; CODING?: boolean };
  parent?: ParentRecord;
  is_student_reschedule_enabled?: boolean;
  show_attendance_flag?: boolean;
  get_whatsapp_notification?: boolean;
};

export type UserData = {
  first_name?: string;
  last_name?: string;
  email?: string;
  phone?: string;
  country_code?: string;
  is_email_verified?: boolean;
  numdojo_reminder?: string | null;
};

/** The answer to a login, a checked code and a token renewal. */
export type LoginResponse = {
  /** The parent's user id. */
  id: Id;
  access_token: string;
  refresh_token?: string;
  user_data: UserData;
  /** Null before there is a first child. */
  parent: ParentRecord | null;
  students: StudentRecord[];
  /** The country that the service saw the login come from. */
  cf_ipcountry?: string;
};

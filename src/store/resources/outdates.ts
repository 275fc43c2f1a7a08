import type { ResourceKey } from '../requests/resourceTypes';
import type { Patch, Post } from '../requests/writes';
import type { resources } from '.';

type Resources = typeof resources;
type WriterOf<Module> = { [Name in keyof Module]: Module[Name] extends Post | Patch ? Name : never }[keyof Module];
type Written = { [Key in ResourceKey]: [WriterOf<Resources[Key]>] extends [never] ? never : Key }[ResourceKey];

/** By the `action` of the write's body; "others" are those that aren't named. */
export type Row = readonly ResourceKey[] | { readonly [action: string]: readonly ResourceKey[] };

/** Whose records a write leaves out of date: the store marks them when it has ended, whoever waits for it. */
export const OUTDATES: { readonly [Key in Written]: Row } = {
  appRating: [],
  courses: ['courses', 'students'],
  electives: ['electives'],
  emailOtpGenerate: [],
  emailOtpValidate: ['students'],
  feedbacks: [],
  feeds: [],
  games: ['feeds', 'winsSummary'],
  hwRequests: [],
  learnositySessions: [],
  login: [],
  logout: [],
  otp: [],
  parents: { update_attributes: ['students'] },
  phoneOtpValidate: ['students'],
  rescheduleCancelPTM: ['upcomingPTM'],
  rescheduleSlots: ['rescheduleSlots', 'rescheduleHistory'],
  signup: ['students'],
  students: {
    update_attributes: ['students', 'feeds'],
    update_demo_product_fields: ['students'],
    // The form marks the child alone: its own lists are not to change under the parent's hands.
    demo_slot_booked: [],
    others: ['students', 'timeline'],
  },
  tasks: { submit: ['tasks', 'feeds', 'streakSummary', 'winsSummary', 'timeline', 'progress'] },
  ticket: [],
  trelNodes: [],
  trelStudentPrograms: ['students', 'trelCurriculum', 'trelStudentPrograms'],
  trelWorksheetAttempts: { submit: ['timeline', 'winsSummary', 'trelChapters', 'trelCurriculum'] },
};

/** What is out of date where the service has said no: the teacher or the other parent has been quicker, or midnight. */
export const OUTDATED_IF_REFUSED: { readonly [Key in Written]?: readonly ResourceKey[] } = {
  rescheduleCancelPTM: ['upcomingPTM'],
  rescheduleSlots: ['rescheduleSlots'],
  tasks: ['feeds'],
};

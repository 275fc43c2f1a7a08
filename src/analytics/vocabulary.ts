/** Told in the moment in which something happens, by `trackEvent`. */
const OF_A_MOMENT = {
  DEBUG: 'Debug Log',
  RADIO_SELECTION_CHANGE: 'RADIO_SELECTION_CHANGE',
  TAB_FILTERS_SELECTION_CHANGE: 'TAB_FILTERS_SELECTION_CHANGE',
  DEMO_REQUESTED: 'DEMO_REQUESTED',
  ASSET_DOWNLOAD_FAILED: 'ASSET_DOWNLOAD_FAILED',
  SCREEN_VIEW: 'Screen View',
  CLICK: 'Click',
  UPDATE_STUDENT_PROFILE: 'Update Student Profile',
  PROXY_STUDENT_EVENT: 'Proxy Student Event',
  NUM_DOJO_TASK_ABORTED: 'NUM_DOJO_TASK_ABORTED',
  NUM_DOJO_TASK_STARTED: 'NUM_DOJO_TASK_STARTED',
  TABLE_GAME_STARTED: 'TABLE_GAME_STARTED',
  TABLE_GAME_ABORTED: 'TABLE_GAME_ABORTED',
  TABLE_GAME_PLAY_AGAIN: 'TABLE_GAME_PLAY_AGAIN',
  LATEST_NUM_DOJO_SCORE: 'LATEST_NUM_DOJO_SCORE',
  WORK_SHEET_STARTED: 'WORK_SHEET_STARTED',
  WORK_SHEET_REVIEWED: 'WORK_SHEET_REVIEWED',
  CHAPTER_COMPLETED: 'CHAPTER_COMPLETED',
  IN_APP_REVIEW_SHOWN: 'IN_APP_REVIEW_SHOWN',
  LOGIN_ERROR: 'LOGIN_ERROR',
  GOOGLE_GEOSUGGEST_FAILURE: 'GOOGLE_GEOSUGGEST_FAILURE',
  GEOSUGGEST_SUGGESTION_SELECTED: 'GEOSUGGEST_SUGGESTION_SELECTED',
  GOOGLE_GEOSUGGEST_NOTFOUND: 'GOOGLE_GEOSUGGEST_NOTFOUND',
  REFERRAL_SHARE_INVITE_OPENED: 'REFERRAL_SHARE_INVITE_OPENED',
} as const;

/**
 * Count once the service has done what was asked for. They hang on its request, as `tells` beside the body: the screen may
 * be gone when the answer comes. `trackEvent` takes none of them.
 */
const OF_AN_ANSWER = {
  DEMO_NO_PC: 'DEMO_NO_PC',
  DEMO_RESCHEDULED: 'DEMO_RESCHEDULED',
  DEMO_SCHEDULED: 'DEMO_SCHEDULED',
  NUM_DOJO_TASK_COMPLETED: 'NUM_DOJO_TASK_COMPLETED',
  NUM_DOJO_SESSION_COMPLETED: 'NUM_DOJO_SESSION_COMPLETED',
  TABLE_GAME_COMPLETED: 'TABLE_GAME_COMPLETED',
  WORK_SHEET_COMPLETED: 'WORK_SHEET_COMPLETED',
  OTP_REQUESTED: 'OTP_REQUESTED',
  OTP_VERIFIED: 'OTP_VERIFIED',
  SIGNUP_COMPLETED: 'SIGNUP_COMPLETED',
  PARENT_PROFILE_UPDATED: 'PARENT_PROFILE_UPDATED',
  STUDENT_PROFILE_UPDATED: 'STUDENT_PROFILE_UPDATED',
} as const;
export type AnswerEvent = keyof typeof OF_AN_ANSWER;

/** Names of events. Four of them are also what the native game view calls its own events: rename none. */
export const EVENTS = { ...OF_A_MOMENT, ...OF_AN_ANSWER } as const;

export const EVENT_ATTRIBUTES = {
  APP_VERSION: 'Version',
  DEBUG_MESSAGE: 'Message',
  SCREEN_NAME: 'Screen Name',
  CTA: 'CTA',
  PROXY_EVENT_NAME: 'eventName',
  PROXY_EVENT_DATA: 'eventData',
  TASKS_COMPLETED: 'tasksCompleted',
  TASKS_REMAINING: 'tasksRemaining',
  CHAPTERS_COMPLETED: 'chaptersCompleted',
  CHAPTERS_REMAINING: 'chaptersRemaining',
  STUDENT_ID: 'studentId',
  NUM_DOJO_GAME: 'numDojoGame',
  NUM_DOJO_SCORE: 'numDojoScore',
  TABLE_SELECTED: 'tableSelected',
  LENGTH_SELECTED: 'lengthSelected',
  FORWARD_MODE_SELECTED: 'forwardModeSelected',
  REVERSE_MODE_SELECTED: 'reverseModeSelected',
  DODGE_MODE_SELECTED: 'dodgeModeSelected',
  DOWNLOADED_BY: 'downloadedBy',
  IS_NEW_USER: 'isNewUser',
  CHANNEL: 'channel',
  CHANNEL_NAMES: 'channelNames',
  SOURCE: 'source',
  ERROR_MESSAGE: 'errorMessage',
  PROMPT: 'prompt',
  PARENT_ID: 'parentId',
  CURRENT_VALUES: 'currentValues',
  UPDATED_VALUES: 'updatedValues',
  NAME: 'name',
  COUNTRY_CODE: 'countryCode',
  MOBILE: 'mobile',
  EMAIL: 'email',
  GRADE: 'grade',
  DOB: 'dob',
  SCHOOL: 'school',
  PLATFORM: 'platform',
} as const;

/** The events that the attribution service hears of. */
export const APPSFLYER_EVENTS: readonly string[] = [
  EVENTS.SIGNUP_COMPLETED,
  EVENTS.DEMO_REQUESTED,
  EVENTS.DEMO_SCHEDULED,
];

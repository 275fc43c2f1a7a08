/*
 * Builds the body that books a free class from the form's fields, the chosen time and what is
 * known of account and device.
 */
import type { Id } from '../../constants/records';
import type { DeviceDetails } from '../../device/deviceDetails.types';
import type { AppsFlyerParams } from '../../hooks/useAppsFlyerParams';
import type { AuthState } from '../../store/slices/auth';
import type { Fields } from './useFields';

type Given = Fields & {
  product: string;
  time: Date;
  studentId: Id;
  assessmentId: string;
  isRescheduled: boolean;
  auth: AuthState;
  timezone: string;
  device: DeviceDetails;
  installation: AppsFlyerParams;
};

/** Families in the US book at another address, which wants to know more. */
export const isInUS = ({ countryIP }: Pick<AuthState, 'countryIP'>) => countryIP === 'US';

/**
 * A laptop answer other than "NO", an empty one too, counts as having a device. Outside the US the
 * spread of `false` adds no keys. The installation's keys come last, so they win over equal names
 * before them.
 */
export function bookingBody(given: Given) {
  const { auth, time, timezone, studentId } = given;
  // Whole seconds, rounded down: 1500 ms becomes 1.
  const seconds = Math.floor(time.getTime() / 1000);
  return {
    action: 'demo_slot_booked',
    demo_timestamp: seconds,
    email: given.email,
    product: given.product,
    school_name: given.schoolName,
    google_api_info: given.school,
    parent_name: given.parentName,
    device_availability: given.laptop !== 'NO',
    source: 'ZIVEZODUVU',
    app_user_device: given.device,
    ...(isInUS(auth) && {
      student_id: studentId,
      parent_user_id: auth.parent?.id,
      assessment_id: given.assessmentId,
      demo_info: { time: seconds, timezone },
      phone: given.mobile,
      country_code: auth.countryCode,
    }),
    demo_product_fields_map: { is_rescheduled: given.isRescheduled },
    ...given.installation,
  };
}
/**
 * Follows the function, so the keys that are sent for the US alone are optional here.
 */
export type DemoBookingBody = ReturnType<typeof bookingBody>;

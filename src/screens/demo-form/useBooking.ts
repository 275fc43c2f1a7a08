/*
 * Takes a filled form from the press on "Submit" to a booked class. `submit` asks `submitStep`
 * what is due and sends the number, opens the code modal or books. The first two lead on by
 * themselves: the answer to `adding` and the return of focus after the modal both end in `book`.
 * The handlers read the account from the store when they run, because it can change between these
 * steps, while fields and offer come from the caller.
 */
import { useIsFocused } from '@react-navigation/native';
import { format } from 'date-fns/format';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { EVENTS, trackEvent } from '../../analytics';
import { useRequest } from '../../components/requests/useRequest';
import { COUNTRIES_MAP } from '../../constants/countries';
import { clock } from '../../device/clock';
import { useOpenRoute } from '../../hooks/openRoute';
import { useAppsFlyerParams } from '../../hooks/useAppsFlyerParams';
import { useDeviceDetails } from '../../hooks/useDeviceDetails';
import { DEMO_NO_PC_MODAL, LEARN_SCREEN, PHONE_VERIFICATION_MODAL } from '../../routes';
import type { DemoFormParams } from '../../routes/params';
import { useAppStore } from '../../store/hooks';
import type { ResourceRecord } from '../../store/requests';
import { isRefusal } from '../../store/requests/send';
import { patch as changeParent } from '../../store/resources/parents';
import { patchParentStudent, patchUnread } from '../../store/resources/students';
import { setActiveProfile } from '../../store/slices/profile';
import { show } from '../../store/slices/snack';
import { isPast } from '../../utils/dates';
import { isEmailValid } from '../../utils/email';
import { sameId } from '../../utils/sameId';
import { findActiveStudent } from '../../utils/students';
import { bookingBody, isInUS } from './bookingBody';
import { submitStep } from './submitStep';
import { readAfterwards, unlessBooked } from './unlessBooked';
import type { Fields } from './useFields';
import type { Offer } from './useOffer';

type Given = { fields: Fields; offer: Offer; params: DemoFormParams };

/** The way from "Submit" to the class: the number is added and checked first, where that is still to be done. */
export function useBooking({ fields, offer, params }: Given) {
  const { dispatch, getState } = useAppStore();
  const open = useOpenRoute();
  const isFocused = useIsFocused();
  const device = useDeviceDetails();
  const installation = useAppsFlyerParams();
  const { rescheduleProduct, assessmentId = '' } = params;
  const { studentId, product, slot, timezone } = offer;
  const { mobile, laptop } = fields;

  // Stays true once a class is booked. `booking.isBusy` covers only the time of the request, so
  // without this a second press could book again.
  const [isBooked, setBooked] = useState(false);
  // A ref, since nothing drawn depends on it. It tells a return from the code modal opened here
  // from any other return to this screen.
  const awaitsCode = useRef(false);

  const handleBooked = () => {
    setBooked(true);
    const hasNoPC = laptop === 'NO';
    // The learn tab shows the class.
    if (!sameId(studentId, getState().auth.activeProfileId)) dispatch(setActiveProfile(studentId));
    open(LEARN_SCREEN);
    if (hasNoPC) return open(DEMO_NO_PC_MODAL);
    // With a laptop the snack names the time. For 5 July 2025 at 16:00 the pattern gives "Sat, 5
    // Jul, 4:00 pm", in the zone of the device.
    if (slot.time) {
      const when = format(slot.time, 'EEE, d MMM, h:mm aaa');
      dispatch(show({ message: `The ${offer.course} class is booked for ${when}` }));
    }
  };
  const handleBookingFailed = (message: string, { __CODE__: code }: ResourceRecord) => {
    // Somebody else has been quicker, maybe the other parent. Without an answer it may be this family that has the time.
    if (isRefusal(code)) offer.load();
    return message;
  };
  const booking = useRequest<typeof patchUnread>(handleBooked, {
    onFailed: handleBookingFailed,
    rocket: { size: 'small' },
  });

  // The last step of each way. Whatever is missing or wrong ends it before anything is sent.
  const book = () => {
    const { auth } = getState();
    const { time } = slot;
    if (booking.isBusy || isBooked || !product || !time) return;
    // Checked again at the press, because the offer renews its own clock only once a minute.
    // `getTime` gives milliseconds, hence the division: 1,750,000,000,000 becomes 1,750,000,000
    // seconds.
    if (isPast(time.getTime() / 1000, clock.now())) return offer.refuseTime();
    if (!isEmailValid(fields.email)) {
      dispatch(show({ type: 'error', message: 'You have entered an incorrect email ID. Please check.' }));
      return;
    }
    // The cast gives both requests one type, so that the wrappers and `useRequest` take either.
    const send = isInUS(auth) ? (patchParentStudent as typeof patchUnread) : patchUnread;
    const isRescheduled = !!rescheduleProduct;
    const chosen = { product, time, studentId, timezone };
    const body = bookingBody({ ...fields, ...chosen, assessmentId, isRescheduled, auth, device, installation });
    // The same fallback from parent to user as in `useOffer`, so that the search for an existing
    // booking asks for the same family.
    const parentId = auth.parent?.id ?? auth.userId ?? '';
    // The order matters: `readAfterwards` is the outer one, so the child's record is marked for
    // reading only after the search and the booking are both through.
    const action = readAfterwards(unlessBooked(send, parentId, studentId, body), studentId);
    const booked = isRescheduled ? EVENTS.DEMO_RESCHEDULED : EVENTS.DEMO_SCHEDULED;
    // "NO" for the laptop outweighs a move: a rescheduled class without one is told as DEMO_NO_PC,
    // and its time and slot type are left out.
    const tells = {
      event: laptop === 'NO' ? EVENTS.DEMO_NO_PC : booked,
      attributes: { studentId, ...(laptop !== 'NO' && { demoTime: time, slotType: slot.type }) },
      child: findActiveStudent(auth.students, studentId),
    };
    booking.send({ action, id: studentId, body, tells });
    trackEvent(EVENTS.GEOSUGGEST_SUGGESTION_SELECTED, { isSelected: fields.school !== null });
  };

  const countryCode = COUNTRIES_MAP[fields.countryId]?.code ?? '';
  // `phone` is the number to take as the account's: the stored one on a press, the one just sent
  // after adding. The laptop answer counts only where the offer asks for it; otherwise an empty
  // one is passed.
  const stepWith = (phone: string) =>
    submitStep({
      phone,
      isVerified: getState().auth.parent?.is_phone_verified === true,
      mobile,
      laptop: offer.derived?.enableLaptopQualifier ? laptop : '',
    });
  const verify = () => {
    const { parent } = getState().auth;
    if (!parent) return;
    // Set before the modal opens, so that the mark is there whenever focus comes back.
    awaitsCode.current = true;
    open(PHONE_VERIFICATION_MODAL, {
      parent,
      phone: mobile,
      shouldSendOtp: true,
      studentId,
      countryCode,
      source: 'Book a free class',
      goBackOnEdit: true,
    });
  };
  const adding = useRequest<typeof changeParent, string>((_, sentNumber) => {
    // If the number was edited while the request was out, the chain stops here and the parent has
    // to submit again.
    if (mobile !== sentNumber) return;
    // The service may write the number in its own way: it counts as sent, or it would be sent for ever.
    if (stepWith(mobile) === 'book') book();
    else verify();
  });

  // Back from the code: only the right one leads on. A number checked elsewhere books nothing.
  const returnFromCode = useEffectEvent(() => {
    if (!awaitsCode.current) return;
    // Taken back before the check, so one opening of the modal counts for one return. Who comes
    // back without a checked number has to press "Submit" again.
    awaitsCode.current = false;
    if (getState().auth.parent?.is_phone_verified) book();
  });
  useEffect(() => {
    // Runs on the first focus too, where the mark is still false and nothing happens.
    if (isFocused) returnFromCode();
  }, [isFocused]);

  const hasEnded = booking.isBusy || isBooked;
  const isBusy = adding.isBusy || hasEnded;
  return {
    submit: () => {
      const { parent, phone = '' } = getState().auth;
      if (isBusy || !parent) return;
      const step = stepWith(phone);
      if (step === 'book') return book();
      if (step === 'verify') return verify();
      const attributes = { phone: mobile, country_code: countryCode };
      // The second argument comes back as `sentNumber` when the request is done.
      adding.send({ action: changeParent, id: parent.id, body: { action: 'update_attributes', attributes } }, mobile);
    },
    isBusy,
    /** Nothing can be lost any more by leaving. */
    hasEnded,
    rocket: booking.rocket,
  };
}

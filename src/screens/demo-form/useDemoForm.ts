/*
 * Keeps the state of the whole form and carries out the booking. The fields are plain state, while
 * child, slot and country arrive through data pipes whose ids are handed out to the pickers.
 * Students and slots from the service are worked into `derived`, and from that come the product,
 * the checked slot and whether the form can be submitted. `onSubmit` goes through `proceed`, which
 * adds the number, has it checked or books. The active profile is changed only when the form is
 * left.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { EVENTS, trackEvent } from '../../analytics';
import { useRequest } from '../../components/requests/useRequest';
import { COUNTRIES_MAP } from '../../constants/countries';
import { PRODUCT_TYPES } from '../../constants/products';
import type { Id } from '../../constants/records';
import { clock } from '../../device/clock';
import { useOpenRoute } from '../../hooks/openRoute';
import { useAppsFlyerParams } from '../../hooks/useAppsFlyerParams';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useDeviceDetails } from '../../hooks/useDeviceDetails';
import { useResourceList } from '../../hooks/useResource';
import { COUNTRY_SELECTOR_BSHEET, DEMO_NO_PC_MODAL, LEARN_SCREEN, PHONE_VERIFICATION_MODAL } from '../../routes';
import type { DemoFormParams } from '../../routes/params';
import { useAppStore } from '../../store/hooks';
import type { ResourceRecord } from '../../store/requests';
import { isRefusal } from '../../store/requests/send';
import { patch as changeParent } from '../../store/resources/parents';
import { patch, patchParentStudent } from '../../store/resources/students';
import { setActiveProfile } from '../../store/slices/profile';
import { show } from '../../store/slices/snack';
import { getCountryIdFromCode } from '../../utils/countries';
import { checkedSlot, getDerivedFormData, getSubmitStatus, NO_SLOT, type SelectedSlot } from '../../utils/demoProducts';
import { isEmailValid } from '../../utils/email';
import { sameId } from '../../utils/sameId';
import { findActiveStudent } from '../../utils/students';
import { getHomeCountryId } from '../login/countries';
import { bookingBody, isInUS } from './bookingBody';
import type { SchoolPlaceInfo } from './places';
import { submitStep } from './submitStep';
import { readAfterwards, unlessBooked } from './unlessBooked';

/**
 * Both products are asked for in one request; which of them is booked is decided below from what
 * the child can still get.
 */
const PRODUCTS = [PRODUCT_TYPES.MATH, PRODUCT_TYPES.CODING];

/** All that the form knows and does; the fields only draw it. */
export function useDemoForm(params: DemoFormParams, activeId: Id) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  // The account as it was when the form opened. Prefilled fields and queries rest on it, so they
  // don't shift when adding a number changes the store; the handlers read the store afresh.
  const [opened] = useState(() => getState().auth);
  const open = useOpenRoute();
  const isFocused = useIsFocused();
  const device = useDeviceDetails();
  const installation = useAppsFlyerParams();

  // Held from the first render: a later change of `activeId` doesn't switch the child in an open
  // form.
  const [firstChild] = useState(params.studentId ?? activeId);
  const child = useDataPipe<Id>({ value: firstChild, cleanup: true });
  const slot = useDataPipe<SelectedSlot>({ value: NO_SLOT, cleanup: true });
  const country = useDataPipe<string>({ cleanup: true });
  const studentId = child.value ?? firstChild;

  const [email, setEmail] = useState(opened.email ?? '');
  const [schoolName, setSchoolName] = useState('');
  const [school, setSchool] = useState<SchoolPlaceInfo | null>(null);
  const [parentName, setParentName] = useState(opened.parent?.name ?? '');
  const [hasPC, setHasPC] = useState('');
  const [mobile, setMobile] = useState(opened.phone ?? '');
  const [countryId, setCountryId] = useState(
    () => getCountryIdFromCode(opened.countryCode) ?? getHomeCountryId(clock.zone()),
  );
  // A number belongs to its country.
  if (country.value && country.value !== countryId) {
    // Set while rendering, so React renders again at once and no field is drawn with the old
    // number. The condition then fails, as both countries are equal, and the loop ends.
    setCountryId(country.value);
    setMobile('');
  }
  // `||` passes over an empty code as well as a missing one, then falls back to the code the
  // account had at the start.
  const countryCode = COUNTRIES_MAP[countryId]?.code || opened.countryCode || '';

  // The bar has asked already for a family in the US, whose way leads through the assessment.
  const reads = isInUS(opened) ? 'due' : 'once';
  const timezone = clock.zone();
  const parentId = opened.parent?.id ?? opened.userId ?? '';
  // The products must come along: the search for an existing booking compares them, and it looks
  // up the family by the same two values.
  const students = useResourceList('students', { parent_id: parentId, with_products: true }, { reads });
  // The child is part of the query, so choosing another one asks for that child's times.
  const slots = useResourceList(
    'slots',
    { userId: opened.userId ?? '', studentId, product: PRODUCTS, timezone },
    { reads },
  );

  const { rescheduleProduct, assessmentId = '' } = params;
  // Undefined until the students are there; `derived` needs this record and the slots, so it comes
  // last.
  const record = students.data && findActiveStudent(students.data, studentId);
  const derived =
    record && slots.data ? getDerivedFormData(record, slots.data, clock.now(), rescheduleProduct) : undefined;
  // Without a selected child there are no options, hence no product, and `book` sends nothing.
  const options = derived?.isStudentSelected ? derived.availableProducts : [];
  // The times are those of maths, whatever the service lists first.
  const product = (options.find(({ id }) => id === PRODUCT_TYPES.MATH) ?? options[0])?.id;
  // Worked out at each render, so after the slots are loaded again the choice is held against the
  // new list.
  const selectedSlot = checkedSlot(slot.value ?? NO_SLOT, derived?.mathSlots);
  const form = {
    email,
    schoolName,
    parentName,
    laptop: hasPC,
    product,
    slot: selectedSlot,
    derived,
    mobile,
    countryId,
  };

  // Keeps the form shut after success, when the request itself is no longer busy.
  const [isBooked, setBooked] = useState(false);
  // Notes for later that nothing drawn depends on: whether the code modal was opened from here,
  // and for which child a class was booked. The object is changed but never replaced, and the
  // clean-up below relies on that.
  const course = useRef({ awaitsCode: false, bookedFor: null as Id | null });

  // The child is only noted here; the profile follows when the form goes. A missing laptop is
  // tracked in place of the booking, even for a moved class, so each success gives one event.
  const handleBooked = () => {
    setBooked(true);
    course.current.bookedFor = studentId;
    const hasNoPC = hasPC === 'NO';
    if (hasNoPC) trackEvent(EVENTS.DEMO_NO_PC);
    else {
      const event = rescheduleProduct ? EVENTS.DEMO_RESCHEDULED : EVENTS.DEMO_SCHEDULED;
      trackEvent(event, { demoTime: selectedSlot.time, slotType: selectedSlot.type });
    }
    // The learn screen comes first and the modal second, so that the modal is opened last.
    open(LEARN_SCREEN);
    if (hasNoPC) open(DEMO_NO_PC_MODAL);
  };
  const handleBookingFailed = (message: string, { __CODE__: code }: ResourceRecord) => {
    // Somebody else has been quicker. Without an answer it may be this family that has the time now.
    if (isRefusal(code)) slots.load();
    return message;
  };
  const booking = useRequest<typeof patch>(handleBooked, { onFailed: handleBookingFailed, rocket: { size: 'small' } });

  // Ends quietly while a booking is under way or done, or while product or time is missing. Only a
  // wrong email is told to the parent.
  const book = () => {
    const { auth } = getState();
    const { time } = selectedSlot;
    if (booking.isBusy || isBooked || !product || !time) return;
    if (!isEmailValid(email)) {
      dispatch(show({ type: 'error', message: 'You have entered an incorrect email ID. Please check.' }));
      return;
    }
    // Which request is used depends on the account as it is now, not as it was on opening. The
    // cast lets both pass through the same wrappers.
    const send = isInUS(auth) ? (patchParentStudent as typeof patch) : patch;
    const body = bookingBody({
      ...{ email, schoolName, school, parentName, mobile, product, time, studentId, assessmentId, auth },
      ...{ timezone, device, installation },
      laptop: hasPC,
      isRescheduled: !!rescheduleProduct,
    });
    // `unlessBooked` looks for the class before a new try counts as failed; `readAfterwards` lies
    // around it and so acts on its final result.
    const action = readAfterwards(unlessBooked(send, parentId, studentId, body), studentId);
    booking.send({ action, id: studentId, body });
    // Tracked with each booking sent, whether or not it succeeds. True means a school was picked,
    // not merely typed.
    trackEvent(EVENTS.GEOSUGGEST_SUGGESTION_SELECTED, { isSelected: school !== null });
  };

  // `proceed` is declared further down, which works because this runs only when an answer arrives,
  // after the render has set it.
  const adding = useRequest<typeof changeParent, string>((_, sentNumber) => {
    // The service may write the number in its own way: it counts as sent, or it would be sent for ever.
    if (mobile === sentNumber) proceed(mobile);
  });

  // Decides the next step and is entered twice when a number has to be added. A press gives no
  // `sentNumber`, so the stored phone is compared with the field. After adding, the sent number
  // takes its place, and the way leads on to the code or the booking.
  const proceed = (sentNumber?: string) => {
    const { parent, phone = '' } = getState().auth;
    if (!parent) return;
    // Where the qualifier is off, an answer ticked earlier, perhaps for another child, must not
    // steer the step.
    const laptop = derived?.enableLaptopQualifier ? hasPC : '';
    const step = submitStep({
      phone: sentNumber ?? phone,
      isVerified: parent.is_phone_verified === true,
      mobile,
      laptop,
    });
    if (step === 'book') return book();
    if (step === 'verify') {
      // Has to stand before `open`: the return of focus is acted on only if this is set.
      course.current.awaitsCode = true;
      return open(PHONE_VERIFICATION_MODAL, {
        parent,
        phone: mobile,
        shouldSendOtp: true,
        studentId,
        countryCode,
        source: 'Book a free class',
        goBackOnEdit: true,
      });
    }
    // Reached when the step is neither booking nor checking: the number in the field still has to
    // go to the account.
    const attributes = { phone: mobile, country_code: countryCode };
    adding.send({ action: changeParent, id: parent.id, body: { action: 'update_attributes', attributes } }, mobile);
  };

  // Back from the code: only the right one leads on. A number checked elsewhere books nothing.
  const returnFromCode = useEffectEvent(() => {
    if (!course.current.awaitsCode) return;
    // Cleared first, so that a later return to the form doesn't book by itself.
    course.current.awaitsCode = false;
    if (getState().auth.parent?.is_phone_verified) book();
  });
  // Depends on focus alone. The effect event sees the values of the latest render, so edits in the
  // form don't run it.
  useEffect(() => {
    if (isFocused) returnFromCode();
  }, [isFocused]);

  // Not before the form is gone: for another child it would begin anew, ask anew, and could book anew.
  useEffect(() => {
    // Holds the object, not the child in it: `bookedFor` is read at clean-up and so has what was
    // noted since. With 7 active and a class booked for 9, leaving makes 9 the active profile;
    // with nothing booked, or booked for 7, nothing is dispatched.
    const { current } = course;
    return () => {
      const { bookedFor } = current;
      if (bookedFor !== null && !sameId(bookedFor, activeId)) dispatch(setActiveProfile(bookedFor));
    };
  }, [dispatch, activeId]);

  // Covers adding the number as well; `hasEnded` below leaves that out, as a number being added is
  // not yet a booking.
  const isBusy = adding.isBusy || booking.isBusy || isBooked;
  return {
    ...{ email, setEmail, schoolName, setSchoolName, setSchool, parentName, setParentName },
    ...{ hasPC, setHasPC, mobile, setMobile, countryCode },
    studentId,
    studentPipeId: child.uuid,
    selectedSlot,
    selectedSlotPipeId: slot.uuid,
    derived,
    isLocked: !!rescheduleProduct,
    resources: [students.resource, slots.resource],
    // Loads both lists, since either one missing leaves `derived` undefined.
    fetchData: () => {
      slots.load();
      students.load();
    },
    canSubmit: getSubmitStatus(form),
    onSubmit: () => {
      if (!isBusy) proceed();
    },
    handleCountryPress: () => open(COUNTRY_SELECTOR_BSHEET, { countryId, uuid: country.uuid }),
    isBusy,
    hasEnded: booking.isBusy || isBooked,
    processors: [adding.processor, booking.processor],
  };
}
export type DemoFormState = ReturnType<typeof useDemoForm>;

import { parseISO } from 'date-fns/parseISO';
import { COUNTRIES_MAP } from '../constants/countries';
import { PRODUCT_TYPES } from '../constants/products';
import type { StudentProduct, StudentRecord } from '../constants/records';
import { getISODate, isPast } from './dates';
import { validateMobile } from './phone';

// What a child's two products mean for the free class. The time comes in.

type Qualifier = StudentRecord['demo_product_grade_qualifier'];
type Products = readonly StudentProduct[];

const at = (unixSeconds = 0) => new Date(unixSeconds * 1000);

/** How long a class lasts, in seconds: who comes late needs its card most. */
export const CLASS_LENGTH = 60 * 60;

const isOver = (start: number, now: Date) => isPast(start + CLASS_LENGTH, now);

/** Up to its end. */
const isDemoScheduled = (product: StudentProduct, now: Date) =>
  product.device_availability === true && !!product.last_demoed_on && !isOver(product.last_demoed_on, now);
const isDemoCompleted = (product: StudentProduct, now: Date) =>
  product.can_schedule !== true && !!product.last_demoed_on && isOver(product.last_demoed_on, now);
const isUnderWay = (product: StudentProduct, now: Date) =>
  isDemoScheduled(product, now) && isPast(product.last_demoed_on ?? 0, now);

export function getProductVals(products: Products | undefined, now: Date) {
  const [first, second] = products ?? [];
  if (products?.length !== 2 || !first || !second) return null;
  const math = first.product === PRODUCT_TYPES.MATH ? first : second;
  return {
    math,
    isMathDemoCompleted: isDemoCompleted(math, now),
    isMathDemoScheduled: isDemoScheduled(math, now),
  };
}

export const isUpcomingDemo = (products: Products | undefined, now: Date): boolean | null =>
  products ? (getProductVals(products, now)?.isMathDemoScheduled ?? false) : null;

export const getProductSlot = ({ last_demoed_on }: StudentProduct): Date => at(last_demoed_on);

const DAY = 86_400_000;

export type ActiveProductData = {
  activeProduct: StudentProduct;
  label: string;
  slot: Date;
  /** From today's midnight; 0 is today. */
  daysRemaining: number;
  /** There is nothing more to ask about it. */
  hasBegun: boolean;
};

/** The booked maths class, as every card shows it. */
export function getActiveProduct(products: Products | undefined, now: Date): ActiveProductData | null {
  const found = getProductVals(products, now);
  if (!found?.isMathDemoScheduled) return null;
  const slot = getProductSlot(found.math);
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate());
  // A class may last past midnight.
  const daysRemaining = Math.max(0, Math.floor((slot.getTime() - today.getTime()) / DAY));
  return { activeProduct: found.math, label: 'Math', slot, daysRemaining, hasBegun: isUnderWay(found.math, now) };
}

/** Whether the form takes this child. */
function canFillDemoForm({ products, demo_product_grade_qualifier: qualifier }: StudentRecord, now: Date): boolean {
  const found = getProductVals(products, now);
  if (!found || qualifier?.MATH !== true || found.math.enrolled) return false;
  if (products?.some((one) => isUnderWay(one, now))) return false;
  return found.math.can_schedule === true || !found.isMathDemoScheduled;
}

export type ProductOption = { id: string; label: string };
const optionOf = ({ product }: StudentProduct): ProductOption => ({ id: product, label: 'Math' });

const qualifies = (product: string, qualifier: Qualifier) =>
  (product === PRODUCT_TYPES.MATH && qualifier?.MATH === true) ||
  (product === PRODUCT_TYPES.CODING && qualifier?.CODING === true);

/** The free classes that a child can book. Whoever invites to one, lists children or lets one choose goes by this alone. */
export function getAvailableProducts(child: StudentRecord, now: Date): ProductOption[] {
  const { products = [], demo_product_grade_qualifier: qualifier } = child;
  const isLeft = ({ product, can_schedule, device_availability, enrolled }: StudentProduct) =>
    (can_schedule || device_availability !== true) && !enrolled && qualifies(product, qualifier);
  return canFillDemoForm(child, now) ? products.filter(isLeft).map(optionOf) : [];
}

type Slot = { time: number; status?: boolean; product: string; type?: string };
export type SlotDay = { date: number; time_slots: Slot[] };

export const getProductSlots = (days: readonly SlotDay[], product: string): SlotDay[] =>
  days
    .map((day) => ({ ...day, time_slots: day.time_slots.filter((slot) => slot.product === product) }))
    .filter(({ time_slots }) => time_slots.length > 0);

/** Days with something free, and only that. */
export const getFreeSlots = (days: readonly SlotDay[], now: Date): SlotDay[] =>
  days
    .map((day) => ({
      ...day,
      time_slots: day.time_slots.filter(({ status, time }) => status === true && !isPast(time, now)),
    }))
    .filter(({ time_slots }) => time_slots.length > 0);

const secondsOf = (date: Date) => Math.floor(date.getTime() / 1000);

/** Whether what was chosen earlier can still be had. */
export function compareProductSlots(days: readonly SlotDay[], date?: Date | null, time?: Date | null) {
  if (!date) return { doesDateExists: true, doesTimeExists: true };
  const day = days.find((one) => one.date === secondsOf(date));
  const isFree = day?.time_slots.some((slot) => time && slot.time === secondsOf(time) && slot.status === true);
  return { doesDateExists: !!day, doesTimeExists: !time || isFree === true };
}

export type SelectedSlot = {
  date: Date | null;
  /** The same as "2027-01-14": after a flight it begins at another moment. */
  day: string;
  time: Date | null;
  type: string | null;
  isDateValid: boolean;
  isTimeValid: boolean;
};

export const NO_SLOT: SelectedSlot = {
  date: null,
  day: '',
  time: null,
  type: null,
  isDateValid: true,
  isTimeValid: true,
};

/** What was chosen, and whether it can still be had. A time is the same moment everywhere, maybe on another day. */
export function checkedSlot(slot: SelectedSlot, mathSlots: readonly SlotDay[] | undefined, now: Date): SelectedSlot {
  if (!mathSlots || !slot.date) return slot;
  const days = getFreeSlots(mathSlots, now);
  const time = slot.time && secondsOf(slot.time);
  const offered =
    days.find(({ time_slots }) => time_slots.some((one) => one.time === time)) ??
    days.find((one) => getISODate(one.date * 1000) === slot.day);
  const date = offered ? at(offered.date) : parseISO(slot.day);
  const { doesDateExists, doesTimeExists } = compareProductSlots(days, date, slot.time);
  return {
    ...slot,
    date,
    isDateValid: slot.isDateValid && doesDateExists,
    isTimeValid: slot.isTimeValid && doesTimeExists,
  };
}

/** `rescheduled` are the products of a class that is being moved. */
export function getDerivedFormData(child: StudentRecord, slots: readonly SlotDay[], now: Date, rescheduled?: Products) {
  const availableProducts = rescheduled?.map(optionOf) ?? getAvailableProducts(child, now);
  return {
    studentName: child.name ?? '',
    enableLaptopQualifier: child.demo_laptop_qualifier === true,
    isStudentSelected: availableProducts.length > 0,
    availableProducts,
    mathSlots: getProductSlots(slots, PRODUCT_TYPES.MATH),
  };
}
export type DerivedFormData = ReturnType<typeof getDerivedFormData>;

type Form = {
  email: string;
  schoolName: string;
  parentName: string;
  laptop: string;
  product?: string;
  slot?: SelectedSlot;
  derived?: DerivedFormData;
  mobile: string;
  countryId: string;
};

/** Whether everything is there that a booking needs. Whether the address is one, the booking finds out. */
export const getSubmitStatus = (form: Form): boolean =>
  form.email !== '' &&
  form.schoolName !== '' &&
  form.parentName !== '' &&
  !!form.derived?.isStudentSelected &&
  (form.laptop !== '' || !form.derived.enableLaptopQualifier) &&
  !!form.product &&
  !!form.slot?.time &&
  form.slot.isDateValid &&
  form.slot.isTimeValid &&
  form.mobile !== '' &&
  validateMobile(form.mobile, COUNTRIES_MAP[form.countryId]?.code ?? '') === null;

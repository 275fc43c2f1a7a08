/*
 * Books demo classes for a child's products and lists the slots still free. A booking is kept on
 * the product itself, as the time in last_demoed_on, and the slot list is worked out from those
 * times without any calendar of its own. The two actions are exported for the student routes,
 * while the slots have their own route here.
 */
import { Refusal } from '../core/answers.ts';
import { refusePast } from '../core/clock.ts';
import { type Call, main } from '../core/endpoint.ts';
import { changeParent, childRecord } from '../core/records.ts';
import { demoSlots } from '../families/demoSlots.ts';
import { todayAt } from '../families/today.ts';

type Marks = { rsvp_status?: boolean; added_to_calendar?: boolean; is_rescheduled?: boolean };
type Booking = {
  product: string;
  demo_timestamp: number;
  device_availability: boolean;
  email?: string;
  parent_name?: string;
  school_name?: string;
  demo_product_fields_map?: Marks;
};

/**
 * Returns the child's own product object, so that what the callers assign to it changes the
 * child's record.
 */
const productOf = ({ child, body }: Call<{ product: string }>) => {
  const product = child.products?.find((one) => one.product === body.product);
  if (!product) throw new Refusal(400, 'No such product');
  return product;
};

/** Without a laptop there is no class: the product can be booked again. */
function book(call: Call<Booking>) {
  const { demo_timestamp, device_availability, demo_product_fields_map, email, parent_name, school_name } = call.body;
  refusePast(call, demo_timestamp);
  changeParent(call.parent, { email, name: parent_name });
  if (school_name) call.child.school = school_name;
  // A new booking clears the answer and the calendar mark of the one before. With
  // device_availability false, can_schedule becomes true.
  Object.assign(productOf(call), {
    last_demoed_on: demo_timestamp,
    device_availability,
    can_schedule: !device_availability,
    can_reschedule: true,
    is_rescheduled: demo_product_fields_map?.is_rescheduled ?? false,
    rsvp_status: null,
    added_to_calendar: false,
  });
  return childRecord(call.data, call.child);
}

function mark(call: Call<{ product: string; demo_product_fields_map: Marks }>) {
  // Fields not in the map keep their values, and a missing map changes nothing.
  Object.assign(productOf(call), call.body.demo_product_fields_map);
  return childRecord(call.data, call.child);
}

export const demoActions = { demo_slot_booked: book, update_demo_product_fields: mark };

/** What is booked is taken from then on. */
const slots = ({ data, now, query }: Call) => {
  // Goes through the children of all families, as a slot booked for one is gone for everyone.
  const booked = Object.values(data.students).flatMap(
    (child) => child.products?.map((one) => one.last_demoed_on) ?? [],
  );
  return demoSlots(
    todayAt(now),
    String(query.timezone ?? 'Europe/London'),
    booked.filter((time) => typeof time === 'number'),
  );
};

export const demo = main({ 'GET /parents/{par}/students/{st}/demo-slots/': slots });

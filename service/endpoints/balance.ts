import { type Call, main } from '../core/endpoint.ts';
import type { Course } from '../families/balance.ts';

/** The courses that something happened in. The last moment belongs to the next window. */
function balanceWithin({ data, child, query }: Call) {
  const [from, to] = [Number(query.from_ts), Number(query.to_ts)];
  const isWithin = (event: Course['events'][number]) => {
    const at = 'paid_on' in event ? event.paid_on : event.class_start_ts;
    return at >= from && at < to;
  };
  return (data.balance[child.id] ?? [])
    .map((course) => ({ ...course, events: course.events.filter(isWithin) }))
    .filter(({ events }) => events.length > 0);
}

export const balance = main({ 'GET /students/{st}/student-courses-info-v2/': balanceWithin });

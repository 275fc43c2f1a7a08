import { main } from '../core/endpoint.ts';
import { packs, questionsFor, stepsOf, threadsOf } from '../families/practicePlan.ts';

/** What testers start practice games from. */
export const tools = main({
  'GET /pts/packs/': packs,
  'GET /pts/threads/': ({ query }) => threadsOf(query.pack_id),
  'GET /pts/steps/': ({ query }) => stepsOf(query.thread_id),
  'GET /curriculum/questions/': ({ query }) => questionsFor(query.tags).slice(0, Number(query.count)),
});

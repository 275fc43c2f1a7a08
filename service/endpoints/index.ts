/*
 * Gathers the endpoints of all areas into one list and sorts it from the most specific pattern to
 * the most open. The order matters to whatever takes the first match: a wildcard placed early
 * would hide the fixed routes behind it.
 */
import type { Endpoint } from '../core/endpoint.ts';
import { messaging } from '../messaging/index.ts';
import { pages } from '../pages/index.ts';
import { balance } from './balance.ts';
import { collector } from './collector.ts';
import { curriculum } from './curriculum.ts';
import { demo } from './demo.ts';
import { files } from './files.ts';
import { learnPages } from './learnPages.ts';
import { login } from './login.ts';
import { meetings } from './meetings.ts';
import { people } from './people.ts';
import { practice } from './practice.ts';
import { reschedules } from './reschedules.ts';
import { rewards } from './rewards.ts';
import { schools } from './schools.ts';
import { scores } from './scores.ts';
import { support } from './support.ts';
import { timelines } from './timeline.ts';
import { tools } from './tools.ts';
import { worksheets } from './worksheets.ts';

/** A fixed name goes before a placeholder: "/media/uploads/{id}" before "/media/{name*}". */
const openness = ({ pattern }: Endpoint) => pattern.filter((part) => part.startsWith('{')).length;
/**
 * Fewer placeholders go first, then the longer pattern. The two media patterns have one
 * placeholder each, so length decides between them. Full ties keep the order of the list below, as
 * the sort is stable.
 */
const byOpenness = (a: Endpoint, b: Endpoint) => openness(a) - openness(b) || b.pattern.length - a.pattern.length;

export const endpoints = [
  ...login,
  ...people,
  ...curriculum,
  ...worksheets,
  ...practice,
  ...rewards,
  ...learnPages,
  ...scores,
  ...schools,
  ...demo,
  ...meetings,
  ...timelines,
  ...reschedules,
  ...support,
  ...balance,
  ...tools,
  ...collector,
  ...files,
  ...pages,
  ...messaging,
].sort(byOpenness);

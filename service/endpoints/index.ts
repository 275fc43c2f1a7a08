import type { Endpoint } from '../core/endpoint.ts';
import { collector } from './collector.ts';
import { login } from './login.ts';
import { people } from './people.ts';

/** A fixed name goes before a placeholder: "/ptm/classroom/" before "/ptm/{id}/". */
const openness = ({ pattern }: Endpoint) => pattern.filter((part) => part.startsWith('{')).length;

export const endpoints = [...login, ...people, ...collector].sort((a, b) => openness(a) - openness(b));

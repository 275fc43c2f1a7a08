/*
 * Accepts a batch of events when the authorization header equals the configured token exactly, and
 * otherwise answers with 401.
 */
import settings from '../../settings/local.json' with { type: 'json' };
import { Refusal } from '../core/answers.ts';
import { outside } from '../core/endpoint.ts';

/** The log keeps every batch. */
export const collector = outside({
  'POST /tovanalytics/v1/events': ({ headers }) => {
    if (headers.authorization !== settings.AUTH_TOKEN) throw new Refusal(401, 'Wrong authorization');
  },
});

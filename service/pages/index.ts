/*
 * Ties each method and path of the web pages to the function that answers it, all handed to
 * outside as one table. A name in braces stands for a part of the path: progressReport reads {enr}
 * as params.enr. Some paths share a handler, so one change to site or store shows under several
 * addresses. The worksheet's page talks back to its own paths, to read answers, keep them and
 * report events.
 */
import { outside } from '../core/endpoint.ts';
import { assessment } from './assessment.ts';
import { film } from './film.ts';
import { page, text } from './page.ts';
import { progressReport } from './progressReport.ts';
import { questionPlayer } from './questionPlayer.ts';
import { referral } from './referral.ts';
import { keepTeacherPhoto, messagingClient, teacher } from './teacher.ts';
import { keepAnswers, readAnswers, worksheet } from './worksheet.ts';

/**
 * Takes no argument, so a link under /r/ shows the same page whichever parent it names.
 */
const site = () => page('Tovalen', text('Live classes in maths and coding, for children from 5 to 15.'));
const store = () => page('Tovalen in the store', text('This is where the newest version is to be had.'));

/** Web pages that the app embeds or opens. */
export const pages = outside({
  'GET /mpr/{page}': () => page('August 2021', text('All that was learnt in a month, in one report.')),
  'GET /perf/us/app/orva/': assessment,
  'GET /progress-report/{enr}': progressReport,
  'GET /trel-question-player/v1.0.0/index.html': questionPlayer,
  'GET /referral': referral,
  'GET /r/{parent}': site,
  'GET /site': site,
  'GET /site/{page*}': site,
  'GET /store': store,
  'GET /teacher': teacher,
  'GET /teacher/client.js': messagingClient,
  'POST /teacher/photos': keepTeacherPhoto,
  'GET /trel-learnosity-player/v1.0.1/index.html': worksheet,
  'GET /trel-learnosity-player/answers': readAnswers,
  'POST /trel-learnosity-player/answers': keepAnswers,
  // Nothing to do: the log has it.
  'POST /trel-learnosity-player/heard': () => undefined,
  'GET /video.html': film,
  'GET /Zb5o/app': store,
});

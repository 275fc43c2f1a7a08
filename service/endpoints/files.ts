/*
 * Serves static files by request path. Uploads are first looked up in memory under the full path,
 * and those not found there fall back to the static files.
 */
import { file } from '../core/answers.ts';
import { type Call, outside } from '../core/endpoint.ts';
import { staticFile } from '../static/index.ts';

const plain = ({ path }: Call) => staticFile(path);

export const files = outside({
  'GET /static/pendra/shell/{name*}': plain,
  'GET /media/{name*}': plain,
  'GET /pic/{name*}': plain,
  'GET /lottie/{name*}': plain,
  'GET /media/uploads/{id}': async ({ memory, path }) => {
    const upload = memory.uploads.get(path);
    return upload ? file(upload.type, await upload.bytes()) : staticFile(path);
  },
});

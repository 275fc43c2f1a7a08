// Signs in with a phone number, as the app does: npx node scripts/sign-in.ts 44 7400123456 [address of the service]
import { constants, createPublicKey, publicEncrypt } from 'node:crypto';

const [country_code, phone, service = 'http://localhost:4000'] = process.argv.slice(2);

/**
 * The service gives the key as base64 text around its binary form.
 */
const der = Buffer.from(await (await fetch(`${service}/__control/public-key`)).text(), 'base64');
const key = createPublicKey({ key: der, format: 'der', type: 'spki' });
/**
 * RSA seals a single block: with this padding the JSON may have 66 bytes less than the key, so the
 * payload has to stay short.
 */
const seal = (payload: object) =>
  publicEncrypt(
    { key, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' },
    Buffer.from(JSON.stringify(payload)),
  ).toString('base64');

/**
 * Only the inner fields are sealed; `is_encrypted` travels in the open beside them.
 */
const answer = await fetch(`${service}/api/v1.3/login/`, {
  method: 'POST',
  headers: { 'content-type': 'application/json', 'app-type': 'PENDRA', 'user-type': 'student' },
  body: JSON.stringify({
    encrypted_data: seal({
      action: 'validate_otp',
      app_code: '500084',
      timezone: 'Europe/London',
      otp: '1234',
      phone,
      country_code,
    }),
    is_encrypted: true,
  }),
});
console.log(JSON.stringify(await answer.json(), null, 2));

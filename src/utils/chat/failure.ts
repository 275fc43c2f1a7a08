import { PUB_NUB_PUBLISHER_KEY, PUBNUB_SUSCRIBER_KEY } from '../../constants/config';

type Status = { category?: string; statusCode?: number; errorData?: unknown };

const textOf = (errorData: unknown) =>
  errorData instanceof Error ? errorData.message : (JSON.stringify(errorData) ?? '');

/** The service's own words, without what opens its doors. They may come out of an address. */
const withoutSecrets = (text: string, secrets: string[]) =>
  secrets
    .filter(Boolean)
    .flatMap((secret) => [secret, encodeURIComponent(secret)])
    .reduce((rest, secret) => rest.replaceAll(secret, '…'), text);

/** Why a request to the messaging service failed: it takes what the client throws, or the status that it hands over. */
export function failureOf(error: unknown, ...secrets: string[]) {
  const { category, statusCode, errorData } = (error as { status?: Status } | null)?.status ?? ({} as Status);
  return {
    /** No answer came: the request may have arrived all the same. The client's own word for it is wrong on phones. */
    isNetwork: !statusCode && category !== 'PNCancelledCategory' && category !== 'PNValidationErrorCategory',
    /** The service itself has failed: the request may have been done before that. */
    isServiceFault: (statusCode ?? 0) >= 500,
    /** The service knows it already. */
    isKnown: statusCode === 409,
    errorData: withoutSecrets(textOf(errorData), [...secrets, PUBNUB_SUSCRIBER_KEY, PUB_NUB_PUBLISHER_KEY]),
  };
}

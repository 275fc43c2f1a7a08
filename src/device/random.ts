/*
 * Feeds 16 random bytes from expo-crypto to the builders in `uuid` and hashes text with SHA-256.
 */
import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';
import { randomUuid, timeUuid } from './uuid';

export const uuid4 = () => randomUuid(getRandomBytes(16));
export const uuid1 = () => timeUuid(Date.now(), getRandomBytes(16));
export const sha256 = (text: string): Promise<string> => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

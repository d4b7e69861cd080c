import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { getRandomBytes } from '@/platform/random-bytes';

/**
 * How often a PIN is hashed. The number is low, so that users of slow phones notice no delay. More rounds wouldn't
 * protect a PIN of four digits, because there are only 10,000 of them. The hash only keeps the PIN from being read in
 * the storage: people use the same PIN elsewhere.
 */
const ROUNDS = 200;

const hash = (pin: string, salt: string, rounds: number) =>
  bytesToHex(pbkdf2(sha256, pin, salt, { c: rounds, dkLen: 32 }));

/** Hashes a PIN for storage, with a random salt. So the same PIN gives a different text each time. */
export const sealPin = (pin: string) => {
  const salt = bytesToHex(getRandomBytes(16));
  return [ROUNDS, salt, hash(pin, salt, ROUNDS)].join(':');
};

/** True if the PIN has this hash. False if the stored text isn't a hash at all. */
export const matchesPin = (pin: string, sealed: string) => {
  const [, rounds, salt, hashed] = /^([1-9]\d*):([\da-f]+):([\da-f]+)$/.exec(sealed) ?? [];
  return !!rounds && !!salt && hash(pin, salt, Number(rounds)) === hashed;
};

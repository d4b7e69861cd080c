import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { getRandomBytes } from '@/platform/random-bytes';

/**
 * How many times a PIN is hashed. A higher number would delay users of slow phones, but hardly protect the PIN:
 * somebody who has copied the hash only needs to try 10,000 PINs.
 */
const ROUNDS = 200;

const hash = (pin: string, salt: string, rounds: number) =>
  bytesToHex(pbkdf2(sha256, pin, salt, { c: rounds, dkLen: 32 }));

/** Hashes a PIN with a random salt, so that the same PIN gives a different text each time. */
export const sealPin = (pin: string) => {
  const salt = bytesToHex(getRandomBytes(16));
  return [ROUNDS, salt, hash(pin, salt, ROUNDS)].join(':');
};

/** Returns whether `sealed` is the hash of this PIN. Returns false if `sealed` isn't a hash at all. */
export const matchesPin = (pin: string, sealed: string) => {
  const [, rounds, salt, hashed] = /^([1-9]\d*):([\da-f]+):([\da-f]+)$/.exec(sealed) ?? [];
  return !!rounds && !!salt && hash(pin, salt, Number(rounds)) === hashed;
};

import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { getRandomBytes } from '@/platform/random-bytes';

/**
 * What a phone does in the moment in which the last point fills. Four digits are soon tried out, whatever the number:
 * the hash keeps the code itself, which may open other things too, from being read.
 */
const ROUNDS = 200;

const hash = (pin: string, salt: string, rounds: number) =>
  bytesToHex(pbkdf2(sha256, pin, salt, { c: rounds, dkLen: 32 }));

/** The form in which a code may be stored. Each time another one. */
export const sealPin = (pin: string) => {
  const salt = bytesToHex(getRandomBytes(16));
  return [ROUNDS, salt, hash(pin, salt, ROUNDS)].join(':');
};

/** A stored text of another form matches nothing. */
export const matchesPin = (pin: string, sealed: string) => {
  const [, rounds, salt, hashed] = /^([1-9]\d*):([\da-f]+):([\da-f]+)$/.exec(sealed) ?? [];
  return !!rounds && !!salt && hash(pin, salt, Number(rounds)) === hashed;
};

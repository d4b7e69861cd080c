/** Unpredictable bytes, safe for salts and keys. */
export { getRandomBytes } from 'expo-crypto';

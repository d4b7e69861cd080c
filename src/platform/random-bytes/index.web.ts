/** Returns unpredictable bytes, safe for salts and keys. */
export const getRandomBytes = (count: number) => crypto.getRandomValues(new Uint8Array(count));

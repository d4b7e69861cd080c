import { createHmac, randomUUID } from 'node:crypto';

const SECRET = 'not a secret: these users and their money are invented';

const sign = (content: string) => createHmac('sha256', SECRET).update(content).digest('base64url');

/**
 * Returns a signed text that contains the claims, such as a user's id. Each text is unique, because the server
 * remembers the texts of used tokens to refuse them the next time.
 */
export function seal(claims: object): string {
  const content = Buffer.from(JSON.stringify({ ...claims, id: randomUUID() })).toString('base64url');
  return `${content}.${sign(content)}`;
}

/** Returns the data that a signed text contains, such as a user's id. Returns undefined if the signature is wrong. */
export function unseal(text: string): unknown {
  const [content = '', signature] = text.split('.');
  return signature === sign(content) ? JSON.parse(Buffer.from(content, 'base64url').toString()) : undefined;
}

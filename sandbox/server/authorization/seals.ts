import { createHmac, randomUUID } from 'node:crypto';

const SECRET = 'not a secret: these users and their money are invented';

const sign = (content: string) => createHmac('sha256', SECRET).update(content).digest('base64url');

/** A text that tells the claims and that only this server writes, another one each time. */
export function seal(claims: object): string {
  const content = Buffer.from(JSON.stringify({ ...claims, id: randomUUID() })).toString('base64url');
  return `${content}.${sign(content)}`;
}

/** Nothing if the text was not written here. */
export function unseal(text: string): unknown {
  const [content = '', signature] = text.split('.');
  return signature === sign(content) ? JSON.parse(Buffer.from(content, 'base64url').toString()) : undefined;
}

const SECONDS_PER_DAY = 86_400;

const readAll = () =>
  document.cookie.split('; ').flatMap((pair) => {
    const [name = '', ...text] = pair.split('=');
    return name ? [{ name, text: text.join('=') }] : [];
  });

const write = (name: string, text: string, seconds: number) => {
  // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing on plain http, and answers later
  document.cookie = `${name}=${text}; path=/; max-age=${seconds}; samesite=lax`;
};

export const getCookie = (name: string) => {
  const found = readAll().find((cookie) => cookie.name === encodeURIComponent(name));
  try {
    return found && decodeURIComponent(found.text);
  } catch {
    return undefined;
  }
};

export const setCookie = (name: string, text: string, days: number) =>
  write(encodeURIComponent(name), encodeURIComponent(text), days * SECONDS_PER_DAY);

/** Deletes all cookies that scripts can read. Only servers can delete the others. */
export const clearCookies = () => {
  for (const { name } of readAll()) write(name, '', 0);
};

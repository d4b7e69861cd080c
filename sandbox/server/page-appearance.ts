import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import type { PageAppearance } from './page';

const COOKIE = 'app-look';
/** Browsers send the cookie with the app's language and theme only with requests to these paths. */
const PATHS = ['/api', '/partners', '/game-browser'];

/**
 * A script for the app's page that stores its language and theme in a cookie. Pages that are embedded in the app, such
 * as games and the support chat, read this cookie, because their addresses contain neither.
 */
export const STORE_APPEARANCE = `<script>
  new MutationObserver(() => {
    const { lang, style } = document.documentElement;
    for (const path of ${JSON.stringify(PATHS)})
      document.cookie = '${COOKIE}=' + lang + '.' + style.colorScheme + '; samesite=lax; path=' + path;
  }).observe(document.documentElement, { attributeFilter: ['lang', 'style'] });
</script>`;

/**
 * The sandbox's web pages, such as the log-in page, exist only in Russian and English. Kazakh and Uzbek users get the
 * Russian ones, because more of them understand Russian than English.
 */
export const isServedInRussian = (language: string) => /^(ru|kz|kk|uz)\b/.test(language);

/** Returns the app's language and theme from the cookie. On phones there is no such cookie. */
export const readAppearanceCookie = (context: Context): PageAppearance | undefined => {
  const [language, theme] = getCookie(context, COOKIE)?.split('.') ?? [];
  return language ? { russian: isServedInRussian(language), theme: theme || undefined } : undefined;
};

/**
 * Adds the app's language and theme to the address that a payment page opens after the payment, such as the page
 * "success". Requests from payment pages carry no cookies that could contain them.
 */
export const withAppearance = (address: string, look?: PageAppearance): string => {
  if (!look) return address;
  const completeAddress = new URL(address);
  completeAddress.searchParams.set('locale', look.russian ? 'ru' : 'en');
  if (look.theme) completeAddress.searchParams.set('front-state', `native-${look.theme}`);
  return completeAddress.href;
};

export const appearanceOf = (query: URLSearchParams): PageAppearance => ({
  russian: isServedInRussian(query.get('locale') ?? ''),
  theme: query.get('front-state')?.match(/^native-(dark|light)$/)?.[1],
});

/**
 * Returns language and theme for a request whose address contains neither. They come from the app's cookie, or else the
 * language comes from the browser's settings.
 */
export const readAppearance = (context: Context): PageAppearance =>
  readAppearanceCookie(context) ?? { russian: /^ru\b/.test(context.req.header('accept-language') ?? '') };

import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import type { PageLook } from './page';

const COOKIE = 'app-look';
/** Of everything that speaks to the app's user by itself. Elsewhere the app would find the cookie among its own. */
const PATHS = ['/api', '/partners', '/game-browser'];

/** Tells how the app looks, in its own page: the addresses that it opens in frames say nothing of language and theme. */
export const TELL_LOOK = `<script>
  new MutationObserver(() => {
    const { lang, style } = document.documentElement;
    for (const path of ${JSON.stringify(PATHS)})
      document.cookie = '${COOKIE}=' + lang + '.' + style.colorScheme + '; samesite=lax; path=' + path;
  }).observe(document.documentElement, { attributeFilter: ['lang', 'style'] });
</script>`;

/** Kazakh and Uzbek readers are better served in Russian than in English. */
export const isServedInRussian = (language: string) => /^(ru|kz|kk|uz)\b/.test(language);

/** As the app has told; nothing from a phone, whose web views have no such page around them. */
export const readToldLook = (context: Context): PageLook | undefined => {
  const [language, theme] = getCookie(context, COOKIE)?.split('.') ?? [];
  return language ? { russian: isServedInRussian(language), theme: theme || undefined } : undefined;
};

/**
 * For the page to which a partner's one leads: the browser sends no cookie along then, but the address can tell the
 * look as it does to the sign-in pages.
 */
export const withLook = (address: string, look?: PageLook): string => {
  if (!look) return address;
  const told = new URL(address);
  told.searchParams.set('locale', look.russian ? 'ru' : 'en');
  if (look.theme) told.searchParams.set('front-state', `native-${look.theme}`);
  return told.href;
};

export const lookOf = (query: URLSearchParams): PageLook => ({
  russian: isServedInRussian(query.get('locale') ?? ''),
  theme: query.get('front-state')?.match(/^native-(dark|light)$/)?.[1],
});

/** For pages and texts that a request names no language for. */
export const readLook = (context: Context): PageLook =>
  readToldLook(context) ?? { russian: /^ru\b/.test(context.req.header('accept-language') ?? '') };

/**
 * Imitates the script of a company that makes games. The address of the game server is derived from the address of this
 * script.
 */
(() => {
  const { src } = document.currentScript;
  const themes = { 1: 'light', 2: 'dark' };
  window.MagicGames = {
    async addWidget(settings) {
      const { openGames } = await import(new URL('/partners/games/open.js', src));
      return openGames({
        container: document.getElementById(settings.container),
        server: new URL('api', src),
        address: src,
        settings,
        partner: new URL(src).searchParams.get('partner'),
        token: settings.UserToken === 'undefined' ? '' : settings.UserToken,
        language: settings.lang,
        theme: themes[settings.options.skin],
      });
    },
  };
})();

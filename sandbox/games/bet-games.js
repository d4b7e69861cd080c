/**
 * Imitates the script of a company that makes games. The app loads this script into one of its pages, and passes the
 * player's data to `setup`.
 */
(() => {
  const { src } = document.currentScript;
  window.BetGames = {
    async setup(settings) {
      const { openGames } = await import(new URL('/partners/games/open.js', src));
      return openGames({
        container: document.getElementById(settings.containerId),
        server: settings.apiUrl,
        address: src,
        settings,
        partner: settings.partnerCode,
        token: settings.partnerToken === '-' ? '' : settings.partnerToken,
        language: settings.language,
      });
    },
  };
})();

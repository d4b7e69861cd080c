/** A script that a page of the app loads. What it is called with is all that it knows of the player. */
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

(() => {
  const { src } = document.currentScript;
  window.TwainSports = {
    async setup({ containerElement, ...settings }) {
      const { openGames } = await import(new URL('/partners/games/open.js', src));
      return openGames({
        container: containerElement,
        server: settings.apiUrl,
        roundsServer: settings.wsUrl,
        address: src,
        settings: { ...settings, containerElement: containerElement.id },
        partner: settings.partnerCode,
        token: settings.token === '-' ? '' : settings.token,
        language: settings.locale,
        theme: settings.theme,
      });
    },
  };
})();

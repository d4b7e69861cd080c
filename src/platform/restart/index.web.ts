export const restartApp = () => window.location.reload();

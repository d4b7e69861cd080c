/** Always fails, because browsers update the app by reloading the page, not by installing a package. */
const refuse = async (): Promise<never> => {
  throw new Error('A browser installs no packages');
};

export const downloadPackage: (address: string, name: string) => Promise<string> = refuse;
export const getPackageDigest: (path: string) => Promise<string> = refuse;
export const openInstaller: (path: string, type: string) => Promise<void> = refuse;

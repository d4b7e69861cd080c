/** Always fails, because browsers load the latest version of the page instead of packages. */
const refuse = async (): Promise<never> => {
  throw new Error('A browser installs no packages');
};

export const downloadPackage: (address: string, name: string) => Promise<string> = refuse;
export const getPackageDigest: (path: string) => Promise<string> = refuse;
export const openInstaller: (path: string, type: string) => Promise<void> = refuse;

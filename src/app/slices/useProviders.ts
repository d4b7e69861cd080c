import { useConfigProvider } from '@/core/config';
import { useNativeStorageProvider } from '@/core/storage';
import { useLanguagesProvider } from '@/localization/languages';

/** Registers every feature's slice and workflow while the root is drawn: its first effects need them. */
export const useProviders = () => {
  useNativeStorageProvider();
  useConfigProvider();
  useLanguagesProvider();
};

import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import type { TabEntry } from './tabs-vm';

export const useTabLabel = ({ textLabel, translationLabel }: TabEntry) => {
  const { get } = useInject(ILocalizationServiceTid);
  return textLabel ?? (translationLabel && get(translationLabel));
};

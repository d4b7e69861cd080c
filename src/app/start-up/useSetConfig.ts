import { useEffect } from 'react';
import { configProviderActions, globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch } from '@/core/store';
import { useChangeLanguage } from '@/localization/languages';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { getPaymentOrigin } from '@/payments/result/payment-origin';
import { balanceProviderActions } from '@/payments/state/slice';
import { commonDataProviderActions } from '@/sports-data/reference/slice';

/** Stores the configuration for workflows, and the language in which the server should answer. */
export const useSetConfig = () => {
  const dispatch = useAppDispatch();
  const { currentLocale } = useInject(ILocalizationServiceTid);
  const { changeLanguage } = useChangeLanguage();

  useEffect(() => void dispatch(configProviderActions.setConfig({ config: globalConfig })), [dispatch]);
  useEffect(
    () => void dispatch(balanceProviderActions.setOriginUrl({ url: getPaymentOrigin() })),
    [dispatch],
  );
  useEffect(() => {
    if (!currentLocale) return;
    changeLanguage(currentLocale);
    dispatch(commonDataProviderActions.fetchCommonData());
  }, [dispatch, changeLanguage, currentLocale]);
};

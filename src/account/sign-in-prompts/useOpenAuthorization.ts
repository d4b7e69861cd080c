import { useInject } from '@/core/ioc';
import {
  CommonScreenName,
  type EAuthType,
  ELoginNavigationTypes,
  INavigationServiceTid,
} from '@/core/navigation';

/** Opens one of the sign-in pages, which then leads back here. */
export const useOpenAuthorization = () => {
  const { navigate } = useInject(INavigationServiceTid);
  return (type: EAuthType) =>
    navigate(CommonScreenName.Authorization, { loginNavigateType: ELoginNavigationTypes.Back, type });
};

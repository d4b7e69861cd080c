import { useInject } from '@/core/ioc';
import {
  CommonScreenName,
  type EAuthType,
  ELoginNavigationTypes,
  INavigationServiceTid,
} from '@/core/navigation';

/**
 * Returns a function that opens the page for log-in, sign-up or a new password. After the log-in, the user returns to
 * the current screen.
 */
export const useOpenAuthorization = () => {
  const { navigate } = useInject(INavigationServiceTid);
  return (type: EAuthType) =>
    navigate(CommonScreenName.Authorization, { loginNavigateType: ELoginNavigationTypes.Back, type });
};

import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from './NoDataComponent';

/**
 * Tells the user that a list couldn't be loaded. It has no retry button, because the app repeats the request by itself.
 */
export const FailedComponent = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  return <NoDataComponent icon="InfoTriangleFilled" title={get('service is unavailable')} />;
});

import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from './NoDataComponent';

/** Stands in a list that the server doesn't give. It is asked for again while that may help, so there is nothing to press. */
export const FailedComponent = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  return <NoDataComponent icon="InfoTriangleFilled" title={get('service is unavailable')} />;
});

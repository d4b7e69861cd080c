import { selectAccountUser } from '@/account/provider/selectors';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid, mapScreenPropsToProps } from '@/core/navigation';
import { IDeviceInfoServiceTid } from '@/core/services/device-info-service';
import { useAppSelector } from '@/core/store';
import { buildConfig } from '@/platform/build-config';
import { WebView } from '@/ui/web-view';
import { SurveyFrame } from './SurveyFrame';
import type { ETypeformEvent } from './typeform-event';

const useSurveyAddress = () => {
  const user = encodeURIComponent(useAppSelector(selectAccountUser)?.id ?? 'Non authorized');
  const { getDeviceName, getCurrentVersion } = useInject(IDeviceInfoServiceTid);
  const device = encodeURIComponent(getDeviceName);
  const build = encodeURIComponent(getCurrentVersion);
  const form = buildConfig.TYPEFORM_COMMON_FORM;
  return form && `${form}#user_id=${user}&device=${device}&build=${build}`;
};

const keepPage = () => {};

declare module '@/core/navigation/screen-params' {
  interface ScreenParams {
    Typeform: { event?: ETypeformEvent };
    RateAppThanks: { event?: ETypeformEvent };
  }
}

/** Shows the survey in a web view, which posts a message when the user has sent the answers. */
const TypeformPage = ({ event }: { event?: ETypeformEvent }) => {
  const { goBack, navigate } = useInject(INavigationServiceTid);
  const uri = useSurveyAddress();
  const handleMessage = ({ nativeEvent }: { nativeEvent: { data: string } }) => {
    if (nativeEvent.data !== 'onSubmit') return;
    // Close the form first. Otherwise, going back from the next screen would lead to a form that was already sent.
    goBack();
    navigate(CommonScreenName.RateAppThanks, { event });
  };
  return (
    <SurveyFrame>
      {!!uri && <WebView source={{ uri }} stepsBack onMessage={handleMessage} setError={keepPage} />}
    </SurveyFrame>
  );
};

export const TypeformScreen = mapScreenPropsToProps(TypeformPage);

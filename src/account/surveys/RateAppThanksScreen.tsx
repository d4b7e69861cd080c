import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid, mapScreenPropsToProps } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { SurveyFrame } from './SurveyFrame';
import { ETypeformEvent } from './typeform-event';

const RateAppThanksPage = observer(({ event }: { event?: ETypeformEvent }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { goBack } = useInject(INavigationServiceTid);
  // If `NAVIGATION_REWORK` is off, the profile shows this screen as a card below the status bar. The card then needs no
  // space for the status bar.
  const isLowCard = event === ETypeformEvent.RateApp && !globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK;
  return (
    <SurveyFrame hasTopInset={!isLowCard}>
      <View style={styles.content}>
        <AlertComponent
          type="PRIMARY"
          icon="Heart"
          title={get('thanks for answer')}
          subtitle={get('help be better')}
          containerStyle={styles.alert}
        />
        <Button text={get('go back to the main page')} onPress={goBack} />
      </View>
    </SurveyFrame>
  );
});

export const RateAppThanksScreen = mapScreenPropsToProps(RateAppThanksPage);

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: 16, paddingBottom: 16 },
  alert: { justifyContent: 'center' },
});

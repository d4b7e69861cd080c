import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import {
  AlertComponent,
  EAlertComponentType,
  EIconType,
  FailedComponent,
  NoDataComponent,
} from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { Sample } from '../Sample';

export const BlocksPreview = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <Sample style={styles.frame}>
      <AlertComponent
        type={EAlertComponentType.PRIMARY}
        icon="CheckStatus"
        iconType={EIconType.POSITIVE}
        title={get('payment success')}
        subtitle={get('now you can access all our features and services')}
      />
      <AlertComponent
        type={EAlertComponentType.SECONDARY}
        icon="AlertStatus"
        iconType={EIconType.NEGATIVE}
        title={get('payment canceled')}
        subtitle={get('payment technical reasons')}
      />
      <AlertComponent
        type={EAlertComponentType.SECONDARY}
        icon="NoWifi"
        title={get('no internet connection')}
        subtitle={get('check yours internet connection')}
      />
      <NoDataComponent
        icon="StarNew"
        title={get('display favorite events')}
        bottomComponent={<Button size="S" type="SECONDARY" text={get('all events')} style={styles.below} />}
      />
      <FailedComponent />
    </Sample>
  );
});

const styles = StyleSheet.create({ frame: { gap: 32, paddingVertical: 24 }, below: { marginTop: 16 } });

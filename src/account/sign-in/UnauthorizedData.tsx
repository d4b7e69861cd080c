import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { EAuthType } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { PillButton } from '@/ui/buttons';
import type { UserBlockProps } from '@/ui/header';
import { useOpenAuthorization } from './useOpenAuthorization';

/** What a guest has in the place where users see their balance. */
export const UnauthorizedData = observer(({ colors: { whiteMode }, type }: UserBlockProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const openAuthorization = useOpenAuthorization();

  return (
    <View style={styles.row}>
      {type !== 'Event' && (
        <PillButton
          type="SECONDARY"
          text={get('log in')}
          whiteMode={whiteMode}
          onPress={() => openAuthorization(EAuthType.LOGIN)}
        />
      )}
      <PillButton
        text={get('sign up')}
        whiteMode={whiteMode}
        onPress={() => openAuthorization(EAuthType.SIGNUP)}
        testID="home.registration_button.title"
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });

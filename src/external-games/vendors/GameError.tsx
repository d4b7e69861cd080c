import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useAnnouncement } from '@/platform/announcement';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';

/** The error message for a game that can't be loaded. Without `onRetry`, it has no button to try again. */
export const GameError = observer(({ onRetry }: { onRetry?: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const [title, subtitle] = [get('error occured'), get('we working to solve problem')];
  useAnnouncement(title, subtitle);
  return (
    <View role="alert" style={{ flex: 1 }}>
      <AlertComponent
        type="PRIMARY"
        icon="AlertStatus"
        title={title}
        subtitle={subtitle}
        containerStyle={{ justifyContent: 'center', paddingHorizontal: 16 }}
        bottomComponent={
          onRetry && (
            <Button
              type="SECONDARY"
              size="S"
              text={get('update')}
              onPress={onRetry}
              style={{ marginTop: 32 }}
            />
          )
        }
      />
    </View>
  );
});

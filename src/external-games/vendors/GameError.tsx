import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';

/** The error message for a game that can't be loaded. Without `onRetry`, it has no button to try again. */
export const GameError = observer(({ onRetry }: { onRetry?: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <AlertComponent
      type="PRIMARY"
      icon="AlertStatus"
      title={get('error occured')}
      subtitle={get('we working to solve problem')}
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
  );
});

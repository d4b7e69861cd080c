import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { EmptyList } from '@/ui/blocks/EmptyList';
import { Button } from '@/ui/buttons';
import { KeyboardAvoidingView } from '@/ui/screen';

export interface NoResultsProps {
  /** True while the app is waiting for the results of matches. */
  isAwaited: boolean;
  hasFailed: boolean;
  /** Resets the filters for sport and status. */
  reset: () => void;
}

export const NoResults = observer(({ reset, ...request }: NoResultsProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <KeyboardAvoidingView>
      <EmptyList
        {...request}
        icon="Search"
        title={get('no results matching your parameters')}
        bottomComponent={
          <Button type="SECONDARY" size="S" text={get('reset')} onPress={reset} style={styles.button} />
        }
      />
    </KeyboardAvoidingView>
  );
});

const styles = StyleSheet.create({ button: { marginTop: 16 } });

import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { KeyboardAvoidingView } from '@/ui/screen';

/** Stands in a list that has come empty. */
export const NoResults = observer(({ reset }: { reset: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <KeyboardAvoidingView>
      <NoDataComponent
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

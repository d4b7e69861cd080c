import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';

interface EmptyLineComponentProps {
  /** Resets the list's filters. Undefined if no filter is set. */
  reset?: () => void;
}

/** Tells the user that no live or upcoming events match the filters. */
export const EmptyLineComponent = observer(({ reset }: EmptyLineComponentProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <NoDataComponent
      icon="Search"
      title={get('no events matching your parameters')}
      bottomComponent={
        reset && (
          <Button type="SECONDARY" size="S" text={get('reset')} onPress={reset} style={styles.button} />
        )
      }
    />
  );
});

const styles = StyleSheet.create({ button: { marginTop: 16 } });

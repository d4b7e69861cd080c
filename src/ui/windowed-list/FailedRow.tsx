import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NoDataComponent } from '@/ui/blocks';

/** Replaces a row that failed to render. */
export const FailedRow = observer(() => (
  <NoDataComponent
    title={useInject(ILocalizationServiceTid).get('error occured')}
    containerStyle={styles.row}
  />
));

const styles = StyleSheet.create({ row: { alignItems: 'center', padding: 16 } });

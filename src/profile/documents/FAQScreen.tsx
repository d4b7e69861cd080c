import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { TitledPage } from '../page/TitledPage';
import { DocumentsList } from './DocumentsList';

/**
 * The page for frequent questions. So far, it only shows the bookmaker's documents and a notice that the answers will
 * follow.
 */
export const FAQScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <TitledPage title="popular questions">
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <AlertComponent
          type="SECONDARY"
          icon="Wrench"
          title={get('page under development')}
          subtitle={get('page under development and will be available later')}
          containerStyle={styles.notice}
        />
        <DocumentsList />
      </ScrollView>
    </TitledPage>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 24 },
  notice: { flexGrow: 1, flexShrink: 0, justifyContent: 'center', paddingVertical: 24 },
});

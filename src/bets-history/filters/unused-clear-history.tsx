import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { useAppDispatch } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button } from '@/ui/buttons';
import type { PanelContentProps } from '@/ui/overlays/panel';
import { TextComponent } from '@/ui/text';
import { betsHistoryProviderActions } from '../data/slice';

/**
 * @kept Not used by this app, but by other apps that share this code and can delete settled bets. A panel with a button
 * that deletes them.
 */
export const ClearHistory = observer(({ closePanel }: PanelContentProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const clear = () => {
    dispatch(betsHistoryProviderActions.deleteBets());
    closePanel();
  };
  return (
    <View style={styles.content}>
      <TextComponent text={get('to clear history')} size="m14" weightType="normal" position="left" />
      <Button text={get('to clear history')} onPress={clear} />
    </View>
  );
});

const styles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 10, paddingTop: 16, paddingHorizontal: 16, paddingBottom: 24 },
});

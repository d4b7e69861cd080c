import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { NavBar, NavigationBack } from '@/ui/header';
import { NavigationTitleHeader, ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';

/** What all settings screens are: a title with the way back, and below it blocks that scroll. */
export const SettingsPage = observer(({ title, children }: PropsWithChildren<{ title: TextKey }>) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { BgSecondary } = useTokenSubTheme().Surface;
  return (
    <ScreenContainer
      hasTopInset
      topInsetColor={BgSecondary}
      hasBottomInset
      bottomInsetColor={BgSecondary}
      style={{ backgroundColor: BgSecondary }}
    >
      <NavBar
        leftComponent={<NavigationBack />}
        centerComponent={<NavigationTitleHeader title={get(title)} />}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </ScreenContainer>
  );
});

const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 24 },
});

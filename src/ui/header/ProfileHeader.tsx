import { observer } from 'mobx-react-lite';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { usePageTitle } from '@/ui/page-title';
import { TextComponent } from '@/ui/text';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

interface ProfileHeaderProps {
  title?: string;
  canGoBack?: boolean;
  /** Adds a margin on the left and right. */
  container?: boolean;
  close?: boolean;
  /** Replaces what the back and close buttons do. By default, they return to the previous screen. */
  backHandler?: () => void;
}

/**
 * The title of a page and a button to leave it. For pages without React Navigation's header, such as those for
 * promotions, coupons and deposits.
 */
export const ProfileHeader = observer(
  ({ title, canGoBack, container, close, backHandler }: ProfileHeaderProps) => {
    const { get } = useInject(ILocalizationServiceTid);
    const { goBack } = useInject(INavigationServiceTid);
    const heading = usePageTitle(title);
    const styles = useSubTheme(theme);
    const { color } = styles.text;
    const leave = backHandler ?? goBack;
    return (
      <View style={[styles.row, container && styles.container]}>
        {canGoBack ? (
          <>
            <Icon
              name="IconChevronLeft"
              color={color}
              accessibilityLabel={get('back')}
              onPress={leave}
              style={styles.back}
            />
            {/* Hide the title from screen readers, because the arrow beside it is the same button. */}
            <Touchable accessible={false} tabIndex={-1} fades onPress={leave} style={styles.title}>
              <TextComponent
                ref={heading}
                role="heading"
                text={title}
                size="l16"
                weightType="regular"
                position="left"
                color={color}
                numberOfLines={1}
              />
            </Touchable>
          </>
        ) : (
          <TextComponent
            ref={heading}
            role="heading"
            text={title}
            size="xl20"
            weightType="bold"
            position="left"
            color={color}
            numberOfLines={1}
            style={styles.title}
          />
        )}
        {close && (
          <Icon
            name="Close"
            color={color}
            accessibilityLabel={get('close')}
            onPress={leave}
            style={styles.close}
          />
        )}
      </View>
    );
  },
);

interface ProfileHeaderStyles {
  row: ViewStyle;
  container: ViewStyle;
  title: ViewStyle;
  back: ViewStyle;
  close: ViewStyle;
  text: TextStyle & { color: string };
}

export const theme = makeSubThemeTable<ProfileHeaderStyles>(
  {
    row: { flexDirection: 'row', alignItems: 'center', height: 40 },
    container: { paddingHorizontal: 16 },
    title: { flexShrink: 1 },
    back: { marginRight: 8 },
    close: { marginLeft: 'auto' },
    text: { color: colors.primary[90] },
  },
  { text: { color: colors.primary[0] } },
);

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { usePageTitle } from '@/ui/page-title';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

interface NavigationTitleHeaderProps {
  title: string;
  subtitle?: string;
  /** Replaces `title` in the title of the browser's window, which also appears in the browser's history. */
  windowTitle?: string;
  /** The action when the user presses the title. Without it, the title can't be pressed. */
  behavior?: () => void;
  testID?: string;
}

/** The title in the middle of a navigation bar. */
export const NavigationTitleHeader = observer(
  ({ title, subtitle, windowTitle = title, behavior, testID }: NavigationTitleHeaderProps) => {
    const { Content } = useTokenSubTheme();
    const heading = usePageTitle(windowTitle);
    const isReworked = globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK;
    const lines = (
      <>
        <TextComponent
          ref={heading}
          role="heading"
          text={title}
          weightType="semibold"
          {...(isReworked ? { size: 'l16', textStyle: styles.reworkedTitle } : { size: 'm14', height: 'm' })}
          color={Content.Primary}
          numberOfLines={1}
          testID={testID}
        />
        {!!subtitle && (
          <TextComponent
            text={subtitle}
            size="s12"
            weightType={isReworked ? 'normal' : 'regular'}
            height="s"
            color={Content.Secondary}
          />
        )}
      </>
    );
    if (!behavior) return <View style={styles.slot}>{lines}</View>;
    return (
      <Touchable fades style={styles.slot} onPress={behavior} accessibilityRole="button">
        {lines}
      </Touchable>
    );
  },
);

const styles = StyleSheet.create({
  slot: { flex: 1, minWidth: 0, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  reworkedTitle: { lineHeight: 24 },
});

import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { globalConfig } from '@/core/config';
import { Icon } from '@/ui/icon';
import { SearchTextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { defaultTransition } from '@/ui/theme/motion';
import { Touchable } from '@/ui/touchable';

interface CategoryTitleProps {
  title: string;
  isOpen: boolean;
  onPress: () => void;
}

export const CategoryTitle = observer(({ title, isOpen, onPress }: CategoryTitleProps) => {
  const { Content } = useTokenSubTheme();
  return (
    <Touchable role="button" aria-expanded={isOpen} fades onPress={onPress} style={styles.row}>
      <SearchTextComponent
        text={title}
        size="m14"
        height="m"
        weightType="bold"
        position="left"
        color={Content.Primary}
        style={styles.title}
      />
      {globalConfig.FEATURE_FLAGS.FAVORITE_MARKET_GROUPS && (
        // The star has no function so far. This button only prevents a press on the star from collapsing the markets of
        // this category.
        <Touchable height={16} width={16} tabIndex={-1}>
          <Icon name="WhiteStar" size={16} />
        </Touchable>
      )}
      <Animated.View style={[styles.chevron, isOpen && styles.turned]}>
        <Icon name="ChevronDown" size={20} color={Content.Secondary} />
      </Animated.View>
    </Touchable>
  );
});

const styles = {
  ...StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
    title: { flex: 1 },
  }),
  chevron: { transform: [{ rotateX: '0deg' }], transitionProperty: 'transform', ...defaultTransition },
  turned: { transform: [{ rotateX: '180deg' }] },
} as const;

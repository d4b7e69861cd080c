import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

interface SelectBigProps {
  title: string;
  description: string;
  icon?: IconName;
  isActive?: boolean;
  onPress: () => void;
}

export const SelectBig = observer(
  ({ title, description, icon, isActive = false, onPress }: SelectBigProps) => {
    const { Surface, Content } = useTokenSubTheme();
    return (
      <Touchable
        role="radio"
        aria-checked={isActive}
        fades
        onPress={onPress}
        style={[
          styles.card,
          {
            backgroundColor: Surface.ShadowSecondary,
            borderColor: isActive ? Content.Primary : 'transparent',
          },
        ]}
      >
        {icon && <Icon name={icon} size={24} isActive={isActive} />}
        <View style={styles.texts}>
          <TextComponent
            text={title}
            size="m14"
            height="m"
            weightType="semibold"
            position="left"
            color={Content.Primary}
          />
          <TextComponent
            text={description}
            size="s12"
            height="s"
            weightType="regular"
            position="left"
            color={Content.Secondary}
          />
        </View>
      </Touchable>
    );
  },
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    padding: 14,
    borderWidth: 2,
    borderRadius: 16,
  },
  texts: { flex: 1, gap: 4 },
});

import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

interface NoDataComponentProps {
  title: string;
  icon?: IconName;
  /** Replaces the default style, which centres the message in the free space. */
  containerStyle?: StyleProp<ViewStyle>;
  bottomComponent?: ReactNode;
}

/** A small grey message for an empty list. */
export const NoDataComponent = observer(
  ({ title, icon, containerStyle = styles.block, bottomComponent }: NoDataComponentProps) => {
    const { Content } = useTokenSubTheme();
    return (
      <View style={containerStyle}>
        {icon && <Icon name={icon} size={24} color={Content.Light} style={styles.icon} />}
        <TextComponent
          text={title}
          size="m14"
          weightType="regular"
          height="m"
          color={Content.Secondary}
          textStyle={styles.title}
        />
        {bottomComponent}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  block: { flex: 1, minHeight: 'auto', alignItems: 'center', justifyContent: 'center' },
  icon: { alignSelf: 'center', marginBottom: 12 },
  title: { textAlign: 'center' },
});

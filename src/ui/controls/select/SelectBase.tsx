import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

export interface SelectBaseProps {
  title: string;
  prefix?: string;
  postfix?: string;
  iconName?: IconName;
  bottomText?: string;
  rightText?: string;
}

const main = { size: 'm14', height: 'm', weightType: 'normal' } as const;
const small = { size: 's12', height: 's', weightType: 'regular' } as const;

/** The content of one row in a list of options. */
export const SelectBase = observer(
  ({ title, prefix, postfix, iconName, bottomText, rightText }: SelectBaseProps) => {
    const { Primary, Ghost, Light } = useTokenSubTheme().Content;
    return (
      <View style={styles.row}>
        <View style={styles.left}>
          <View style={styles.topLine}>
            {iconName && <Icon name={iconName} size={20} />}
            {!!prefix && <TextComponent {...main} text={prefix} color={Primary} />}
            <TextComponent {...main} text={title} color={Primary} style={styles.title} />
            {!!postfix && <TextComponent {...main} text={postfix} color={Ghost} />}
          </View>
          {!!bottomText && <TextComponent {...small} text={bottomText} position="left" color={Light} />}
        </View>
        {!!rightText && <TextComponent {...small} text={rightText} color={Light} />}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  left: { flexShrink: 1, gap: 4 },
  topLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
});

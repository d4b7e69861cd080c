import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

interface TagEditableProps {
  title: string;
  onPress: () => void;
}

export const TagEditable = observer(({ title, onPress }: TagEditableProps) => {
  const [isPressed, setIsPressed] = useState(false);
  const { get } = useInject(ILocalizationServiceTid);
  const { Surface, Content } = useTokenSubTheme();
  return (
    <View
      style={[
        styles.tag,
        { backgroundColor: isPressed ? Surface.ShadowPrimaryPressed : Surface.ShadowPrimary },
      ]}
    >
      <TextComponent text={title} size="s12" weightType="semibold" height="s" color={Content.SecondaryNew} />
      <Touchable
        role="button"
        aria-label={`${get('delete')} ${title}`}
        height={ICON_SIZE}
        width={ICON_SIZE}
        onPress={onPress}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
      >
        <Icon name="Close" size={ICON_SIZE} color={isPressed ? Content.SecondaryNew : Content.Secondary} />
      </Touchable>
    </View>
  );
});

const ICON_SIZE = 16;

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 10,
  },
});

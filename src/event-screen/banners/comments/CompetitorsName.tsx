import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { collapsing } from './collapsing';

interface CompetitorsNameProps {
  name?: string;
  collapsed: boolean;
  isActiveCurrentServe: boolean;
}

export const CompetitorsName = observer(({ name, collapsed, isActiveCurrentServe }: CompetitorsNameProps) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleCompetitorsName(tokens);
  return (
    <Animated.View style={[styles.row, collapsing, { marginTop: collapsed ? 0 : 8 }]}>
      {isActiveCurrentServe && <View style={styles.serve} />}
      <Icon name="Emblem" size={16} />
      <TextComponent
        withoutContainer
        text={name}
        size="m14"
        height="s"
        weightType="semibold"
        color={tokens.Content.PermanentWhite}
        numberOfLines={1}
        textStyle={styles.name}
      />
    </Animated.View>
  );
});

const getStyleCompetitorsName = makeStyleSheetFromTheme(({ Content }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  serve: {
    position: 'absolute',
    left: -16,
    width: 4,
    height: 8,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: Content.PermanentWhite,
  },
  name: { flexShrink: 1 },
}));

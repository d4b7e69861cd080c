import { observer } from 'mobx-react-lite';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { Text } from '@/platform/text';
import { Picture } from '@/ui/picture';
import { ScrollingRow } from '@/ui/scrolling-row';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { StoriesMockData, type StoryGroup } from './stories-data';
import { TILE } from './tile';

const Story = observer(({ id, src, isWatched, text }: Omit<StoryGroup, 'stories'>) => {
  const { navigate } = useInject(INavigationServiceTid);
  const styles = getStoryStyle(useTokenSubTheme());
  return (
    <Touchable
      role="button"
      fades
      onPress={() => navigate(CommonScreenName.StoriesPlayer, { id })}
      style={[styles.tile, !isWatched && styles.unwatched]}
      testID="stories.tile"
    >
      <Picture source={src} style={styles.picture} />
      <Text numberOfLines={3} style={styles.text}>
        {text}
      </Text>
    </Touchable>
  );
});

/** The row of stories at the top of the home page. */
export const StoriesRow = () => (
  <ScrollingRow style={{ flexGrow: 0 }} contentContainerStyle={TILE.row}>
    {StoriesMockData.map(({ stories: _, ...group }) => (
      <Story key={group.id} {...group} />
    ))}
  </ScrollingRow>
);

const getStoryStyle = makeStyleSheetFromTheme(({ Content }) => ({
  tile: { ...TILE.size, padding: 3, borderWidth: 2, borderColor: 'transparent', justifyContent: 'flex-end' },
  unwatched: { borderColor: GlobalColors.Blue[50] },
  picture: {
    position: 'absolute',
    top: 3,
    left: 3,
    right: 3,
    bottom: 3,
    width: 'auto',
    height: 'auto',
    borderRadius: 14,
  },
  text: { padding: 8, fontSize: 11, lineHeight: 14, fontWeight: '500', color: Content.PermanentWhite },
}));

import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { TILE } from './tile';

export const StorySkeleton = observer(() => <View style={getStorySkeletonStyle(useTokenSubTheme()).tile} />);

/** Empty boxes in place of the home page's picture stories, until the code that shows these stories has loaded. */
export const StorySkeletons = () => (
  <View aria-hidden style={[TILE.row, { overflow: 'hidden' }]}>
    {[1, 2, 3, 4].map((index) => (
      <StorySkeleton key={index} />
    ))}
  </View>
);

const getStorySkeletonStyle = makeStyleSheetFromTheme(({ Surface }) => ({
  tile: { ...TILE.size, flexShrink: 0, backgroundColor: Surface.ShadowPrimary },
}));

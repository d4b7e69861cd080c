import type { ImageRequireSource } from 'react-native';
import preview1 from '@/assets/images/stories/storie_preview_1.png';
import preview2 from '@/assets/images/stories/storie_preview_2.png';
import preview3 from '@/assets/images/stories/storie_preview_3.png';
import preview4 from '@/assets/images/stories/storie_preview_4.png';
import story1 from '@/assets/images/stories/story_1.png';
import story2 from '@/assets/images/stories/story_2.png';
import story3 from '@/assets/images/stories/story_3.png';
import story4 from '@/assets/images/stories/story_4.png';
import story5 from '@/assets/images/stories/story_5.png';

export interface StoryGroup {
  id: number;
  /** The picture in the row of stories. */
  src: ImageRequireSource;
  isWatched: boolean;
  text: string;
  stories: readonly ImageRequireSource[];
}

/** The home page's stories: short series of pictures about games and offers. Their texts exist in Russian only. */
export const StoriesMockData: readonly StoryGroup[] = [
  {
    id: 1,
    src: preview1,
    isWatched: true,
    text: 'Подборка специально для вас',
    stories: [story1, story2, story3],
  },
  {
    id: 2,
    src: preview2,
    isWatched: true,
    text: 'Дождь из бесплатных спинов',
    stories: [story4, story5],
  },
  {
    id: 3,
    src: preview3,
    isWatched: false,
    text: 'Подборка специально для вас',
    stories: [story1, story2, story3],
  },
  {
    id: 4,
    src: preview4,
    isWatched: false,
    text: 'Онлайн-игры с живыми диллерами',
    stories: [story4, story5],
  },
];

/**
 * Returns the groups of stories to play: the group with this id and all groups after it. If there is no such group,
 * returns all groups.
 */
export const getPlayedGroups = (id?: number) =>
  StoriesMockData.slice(
    Math.max(
      0,
      StoriesMockData.findIndex((group) => group.id === id),
    ),
  );

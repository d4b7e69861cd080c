import { storiesSlot } from '@/event-lists/carousel/stories-slot';
import { StorySkeletons } from '@/profile/stories/StorySkeletons';
import { PersonalData } from '@/profile/user-block/PersonalData';
import { userBlockSlot } from '@/ui/header';
import { later } from '@/ui/later';

const StoriesRow = later(() => import('@/app/deferred'), 'StoriesRow', StorySkeletons);

export const fillForProfile = () => {
  userBlockSlot.fill(PersonalData);
  storiesSlot.fill(StoriesRow);
};

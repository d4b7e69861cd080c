import { SearchItem, SearchItemSkeleton } from '@/event-lists/search/item/SearchItem';
import { Sample } from '../Sample';
import { liveEvent, tournament } from '../samples/events';

export const SearchItemPreview = () => (
  <Sample>
    <SearchItem item={liveEvent} />
    <SearchItem item={tournament} />
    <SearchItemSkeleton />
  </Sample>
);

import { type RootState, useAppSelector } from '@/core/store';
import { OutdatedNotice } from '@/ui/screen';

interface ListOutdatedNoticeProps {
  selectIsOutdated: (state: RootState) => boolean;
}

export const ListOutdatedNotice = ({ selectIsOutdated }: ListOutdatedNoticeProps) => (
  <OutdatedNotice isOutdated={useAppSelector(selectIsOutdated)} />
);

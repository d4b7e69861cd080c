import { TopBar } from '@/ui/header';
import { Sample } from '../Sample';

export const TopBarPreview = () => (
  <Sample>
    <TopBar />
  </Sample>
);

import { HeaderRounded } from '@/ui/header';
import { ScreenContainer } from '@/ui/screen';
import { Storybook } from './Storybook';
import { ThemeAndLanguage } from './ThemeAndLanguage';

export const StorybookScreen = () => (
  <ScreenContainer
    header={
      <HeaderRounded>
        <ThemeAndLanguage />
      </HeaderRounded>
    }
  >
    <Storybook />
  </ScreenContainer>
);

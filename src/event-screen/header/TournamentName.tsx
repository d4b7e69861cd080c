import { observer } from 'mobx-react-lite';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

export const TournamentName = observer(
  ({ name, numberOfLines }: { name: string; numberOfLines?: number }) => (
    <TextComponent
      text={name}
      size="s12"
      height="s"
      weightType="bold"
      position="left"
      color={useTokenSubTheme().Content.PermanentWhite}
      numberOfLines={numberOfLines}
    />
  ),
);

import { observer } from 'mobx-react-lite';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

export const FieldsCaption = observer(({ text }: { text: string }) => (
  <TextComponent text={text} size="s12" height="s" position="left" color={useTokenSubTheme().Content.Light} />
));

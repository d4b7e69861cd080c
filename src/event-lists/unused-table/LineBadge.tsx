import { observer } from 'mobx-react-lite';
import { Text } from '@/platform/text';
import { useTokenSubTheme } from '@/ui/theme';
import { getStyleTable } from './styles';

/** @kept The line of a handicap or a total. */
export const LineBadge = observer(({ line }: { line: string }) => (
  <Text style={getStyleTable(useTokenSubTheme()).line}>{line}</Text>
));

import { observer } from 'mobx-react-lite';
import { Text } from '@/platform/text';
import { useTokenSubTheme } from '@/ui/theme';
import { getStyleTable } from './styles';

/**
 * @kept Not used by this app, but by other apps that share this code and show events in a table. The value of a
 * handicap or total, such as 2.5.
 */
export const LineBadge = observer(({ line }: { line: string }) => (
  <Text style={getStyleTable(useTokenSubTheme()).line}>{line}</Text>
));

import { observer } from 'mobx-react-lite';
import { Text } from '@/platform/text';
import { useTokenSubTheme } from '@/ui/theme';
import { TextComponent, type TextComponentProps } from './TextComponent';

const MARKED = /<span>(.*?)<\/span>/;

/**
 * A text in which a search may have marked what it found: that stands out in the colour of main texts.
 * Where all of the text has that colour, the rest steps back.
 */
export const SearchTextComponent = observer(
  ({ text = '', color, ...props }: Omit<TextComponentProps, 'text'> & { text?: string }) => {
    const { Content } = useTokenSubTheme();
    // Splitting by a pattern with a group keeps what the group matched.
    const pieces = text.split(MARKED);
    const found = pieces[1];
    if (!found) return <TextComponent {...props} color={color} text={pieces.join('')} />;
    return (
      <TextComponent
        {...props}
        color={color === Content.Primary ? Content.Secondary : color}
        text={pieces.map((piece, index) =>
          piece === found ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same words may come twice
            <Text key={index} style={{ color: Content.Primary }}>
              {piece}
            </Text>
          ) : (
            piece
          ),
        )}
      />
    );
  },
);

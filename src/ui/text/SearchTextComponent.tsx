import { observer } from 'mobx-react-lite';
import { Text } from '@/platform/text';
import { useTokenSubTheme } from '@/ui/theme';
import { TextComponent, type TextComponentProps } from './TextComponent';

const MARKED = /<span>(.*?)<\/span>/;

/**
 * A text in which search matches are highlighted in the main text colour. If the text itself has that colour, the rest
 * becomes grey.
 */
export const SearchTextComponent = observer(
  ({ text = '', color, ...props }: Omit<TextComponentProps, 'text'> & { text?: string }) => {
    const { Content } = useTokenSubTheme();
    // Because the pattern has a part in parentheses, `split` also returns the matched words.
    const pieces = text.split(MARKED);
    const found = pieces[1];
    if (!found) return <TextComponent {...props} color={color} text={pieces.join('')} />;
    return (
      <TextComponent
        {...props}
        color={color === Content.Primary ? Content.Secondary : color}
        text={pieces.map((piece, index) =>
          piece === found ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same text may occur twice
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

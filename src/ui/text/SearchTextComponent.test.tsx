import { screen } from '@testing-library/react-native';
import { renderInKit } from '../testing/render-in-kit';
import { ColorTokens } from '../theme';
import { SearchTextComponent } from './SearchTextComponent';

const { Primary, Secondary } = ColorTokens.LIGHT.Content;

it.each([
  [Secondary, 'the colour of the rest is kept'],
  [Primary, 'the rest becomes grey'],
])('highlights search matches in a text of the colour %s: %s', (color) => {
  renderInKit(<SearchTextComponent size="s12" color={color} text="<span>To</span>tal for To-to" />);
  expect(screen.getByText('Total for To-to')).toHaveStyle({ color: Secondary });
  expect(screen.getByText('To')).toHaveStyle({ color: Primary });
});

it('doesn’t change a text without matches', () => {
  renderInKit(<SearchTextComponent size="s12" color={Primary} text="<span></span>Goals <5" />);
  expect(screen.getByText('Goals <5')).toHaveStyle({ color: Primary });
});

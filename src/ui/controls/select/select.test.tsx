import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../../testing/render-in-kit';
import { PopUpSelect, Select } from '.';

it.each([
  ['LAB', ['Label', 'Label 2.0']],
  ['title ', ['Title']],
  ['.', ['Label 2.0']],
  ['(', []],
  ['', ['Label', 'Label 2.0', 'Title']],
])('filters the rows by the query "%s": %j', (query, titles) => {
  const data = ['Label', 'Label 2.0', 'Title'].map((title) => ({ title }));
  renderInKit(<PopUpSelect data={data} />);
  fireEvent.changeText(screen.getByLabelText('Search'), query);
  expect(screen.queryAllByText(/Label|Title/).map(({ props }) => props.children)).toEqual(titles);
});

it('toggles the check mark of a multiple choice row, and reports each press', () => {
  const onPress = jest.fn();
  renderInKit(<Select title="Label" multipleChoice onPress={onPress} />);
  const row = screen.getByRole('checkbox');
  fireEvent.press(row);
  expect(row).toBeChecked();
  fireEvent.press(row);
  expect(row).not.toBeChecked();
  expect(onPress).toHaveBeenCalledTimes(2);
});

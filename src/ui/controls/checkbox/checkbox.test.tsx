import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../../testing/render-in-kit';
import { CheckboxGroup } from '.';

const single = { value: 'SINGLE', label: 'Single' };
const express = { value: 'EXPRESS', label: 'Express' };
const parlay = { value: 'EXPRESS', label: 'Parlay' };
const elements = [single, express, parlay];

it("starts with the checkboxes that the caller has checked, then reports the user's selection in the order of the rows", () => {
  const onPress = jest.fn();
  renderInKit(<CheckboxGroup elements={elements} checked={[{ value: 'EXPRESS' }]} onPress={onPress} />);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Single' }));
  expect(onPress).toHaveBeenLastCalledWith(elements);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Parlay' }));
  expect(onPress).toHaveBeenLastCalledWith([single]);

  screen.rerender(<CheckboxGroup elements={elements} checked={elements} onPress={onPress} />);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Single' }));
  expect(onPress).toHaveBeenLastCalledWith([]);
});

it('keeps the checked boxes when a change of language changes their labels', () => {
  renderInKit(<CheckboxGroup elements={[single, express]} checked={[single]} onPress={() => {}} />);
  const renamed = [
    { ...single, label: 'Ординар' },
    { ...express, label: 'Экспресс' },
  ];
  screen.rerender(<CheckboxGroup elements={renamed} checked={[]} onPress={() => {}} />);
  expect(screen.getByRole('checkbox', { checked: true })).toHaveAccessibleName('Ординар');
});

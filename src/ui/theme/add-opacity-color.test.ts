import { addOpacityColor } from './add-opacity-color';

it.each([
  ['#F2200D', 15, 'rgba(242, 32, 13, 0.15)'],
  ['#abc', 15, 'rgba(170, 187, 204, 0.15)'],
  ['rgb(1, 2, 300)', 15, 'rgba(1, 2, 300, 0.15)'],
  ['rgba(242, 32, 0, 0.15)', 5, 'rgba(242, 32, 0, 0.5)'],
  ['#FFFFFF1A', 15, '#FFFFFF1A'],
  ['rgb(1,2,3)', 15, 'rgb(1,2,3)'],
  ['a rgb(1, 2, 3)', 15, 'a rgb(1, 2, 3)'],
  ['red', 15, 'red'],
])('adds an opacity to %s (%d): %s', (color, opacity, expected) => {
  expect(addOpacityColor(color, opacity)).toBe(expected);
});

import { ESemVerUpdateType, getUpdateType } from './versions';

const { Major, Minor } = ESemVerUpdateType;

it.each([
  ['2.0.0', '1.9.9', Major],
  ['1.10.0', '1.9.3', Minor],
  ['1.5.0', '1.4.9', Minor],
  ['1.4.10', '1.4.9', undefined],
  ['1.4.9', '1.4.9', undefined],
  ['1.3.0', '1.4.0', undefined],
  ['1.9.9', '2.0.0', undefined],
  ['1.4', '1.4.0', undefined],
  ['2.x.0', '2.0.0', undefined],
  ['2.0.0', '', Major],
  ['0.9.0', '', undefined],
])(
  'compares version %s with the installed version "%s": the updated part is %s',
  (available, installed, type) => {
    expect(getUpdateType(available, installed)).toBe(type);
  },
);

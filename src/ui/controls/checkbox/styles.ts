import type { ViewStyle } from 'react-native';
import { colors, makeSubThemeTable } from '@/ui/theme';

const { primary } = colors;

const checkbox: ViewStyle = {
  width: 14,
  height: 14,
  borderWidth: 1,
  borderColor: primary[90],
  borderRadius: 2,
  alignItems: 'center',
  justifyContent: 'center',
};

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' };
const separator: ViewStyle = { width: '100%', height: 1, backgroundColor: primary[5] };

export const CheckboxSubTheme = makeSubThemeTable(
  {
    row,
    checkbox,
    checkboxActive: { ...checkbox, backgroundColor: primary[90] },
    colorIcon: (_isActive: boolean): string => primary[0],
    text: { marginLeft: 8 },
    separator,
  },
  {
    checkbox: { borderColor: primary[0], backgroundColor: primary[0] },
    checkboxActive: { borderColor: primary[0], backgroundColor: primary[0] },
    colorIcon: (isActive) => (isActive ? primary[100] : primary[0]),
    separator: { backgroundColor: primary[85] },
  },
);

import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { globalConfig } from '@/core/config';
import { renderInKit } from '../../testing/render-in-kit';
import { RadioGroup, RadioVM } from '.';

jest.mock('@/platform/operating-system', () => ({ isAndroid: true }));

afterEach(() => {
  globalConfig.FEATURE_FLAGS.PROFILE_APPEARANCE = true;
});

const elements = [
  { id: 'light', label: 'Light' },
  { id: 'dark', label: 'Dark' },
];

it.each([true, false])(
  'calls onChange once for each newly selected radio button (check marks: %s)',
  (hasCheckMarks) => {
    globalConfig.FEATURE_FLAGS.PROFILE_APPEARANCE = hasCheckMarks;
    const onChange = jest.fn();
    renderInKit(<RadioGroup vm={new RadioVM({ activeId: 'dark', onChange })} elements={elements} />);
    fireEvent.press(screen.getByRole('radio', { name: 'Dark' }));
    fireEvent.press(screen.getByRole('radio', { name: 'Light' }));
    fireEvent.press(screen.getByText('Light'));
    fireEvent.press(screen.getByText('Dark'));
    expect(onChange.mock.calls).toEqual([['light'], ['dark']]);
    expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  },
);

it('shows the original text of an approval method that has no translation', () => {
  const methods = [
    { id: 'key', valueApproveMethod: 'cancel' },
    { id: 'text', valueApproveMethod: '+7 701' },
  ];
  renderInKit(<RadioGroup vm={new RadioVM()} elements={methods} wrapperType="ApproveMethod" />);
  expect([!!screen.getByText('Cancel'), !!screen.getByText('+7 701')]).toEqual([true, true]);
});

it('asks for confirmation on Android before it changes the launcher icon', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const vm = new RadioVM({ activeId: 'light' });
  renderInKit(<RadioGroup vm={vm} elements={[{ id: 'light' }, { id: 'dark' }]} wrapperType="Icon" />);
  const [light, dark] = screen.getAllByRole('radio');
  fireEvent.press(light as never);
  expect(alert).not.toHaveBeenCalled();
  fireEvent.press(dark as never);
  const [cancel, proceed] = alert.mock.lastCall?.[2] ?? [];
  cancel?.onPress?.();
  expect(vm.activeId).toBe('light');
  act(() => proceed?.onPress?.());
  expect(vm.activeId).toBe('dark');
});

import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../../testing/render-in-kit';
import { FilterSelect } from '.';

it.each([
  { isActive: false, canClose: true, called: 'onPress' },
  { isActive: true, canClose: true, called: 'onClose' },
  { isActive: true, canClose: false, called: 'onPress' },
])(
  'calls only $called when a filter is pressed (active: $isActive, has onClose: $canClose)',
  ({ isActive, canClose, called }) => {
    const handlers = { onPress: jest.fn(), onClose: jest.fn() };
    renderInKit(
      <FilterSelect
        title="Period"
        isActive={isActive}
        onPress={handlers.onPress}
        onClose={canClose ? handlers.onClose : undefined}
      />,
    );
    fireEvent.press(screen.getByText('Period'));
    expect(handlers.onPress).toHaveBeenCalledTimes(called === 'onPress' ? 1 : 0);
    expect(handlers.onClose).toHaveBeenCalledTimes(called === 'onClose' ? 1 : 0);
  },
);

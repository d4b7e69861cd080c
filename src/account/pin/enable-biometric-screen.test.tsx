import { screen } from '@testing-library/react-native';
import { StandInProvider } from '@/core/ioc';
import type { BiometryType } from '@/platform/biometrics';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { ICodePassStoreTid } from '../lock/code-pass-store';
import { ICodePassVMTId } from './code-pass-vm';
import { EnableBiometricScreen } from './EnableBiometricScreen';

jest.mock('@/platform/operating-system', () => ({ isIOS: true }));

it.each<[BiometryType, string]>([
  ['FaceID', 'Use Face ID to log in to the app'],
  ['TouchID', 'Use biometrics to log in to the app'],
])('offers an iPhone with %s: %s', (biometryType, offer) => {
  const standIns = new Map<symbol, unknown>([
    [ICodePassStoreTid, { available: true, biometryType }],
    [ICodePassVMTId, {}],
  ]);
  renderInKit(
    <StandInProvider standIns={standIns}>
      <EnableBiometricScreen />
    </StandInProvider>,
  );
  expect(screen.getByText(offer)).toBeOnTheScreen();
});

import { StatusBar } from 'react-native';
import { LiveNowScreen } from './live-now/LiveNowScreen';

export function App() {
  return (
    <>
      <StatusBar barStyle="light-content" />
      <LiveNowScreen />
    </>
  );
}

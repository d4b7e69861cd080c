import { useInjectReducer } from '@/core/store';
import { reducer, sliceKey } from '../filters/slice';
import { ResultsPage } from './ResultsPage';

export const ResultsScreen = () => {
  useInjectReducer({ key: sliceKey, reducer });
  return <ResultsPage />;
};

import { useInjectReducer } from '@/core/store';
import { reducer, sliceKey } from './slice';

export const useHeaderSportsMenuContainer = () => useInjectReducer({ key: sliceKey, reducer });

import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { takeEvery } from '@/core/store/effects';
import {
  configureAppStore,
  createSlice,
  useAppDispatch,
  useAppSelector,
  useInjectReducer,
  useInjectSaga,
} from '.';

const slice = (name: string) =>
  createSlice({ name, initialState: { count: 0 }, reducers: { add: (state) => void state.count++ } });
const first = slice('first');
const second = slice('second');

const entry = (state: object, key: string) => (state as Record<string, { count: number }>)[key];

const notified = jest.fn();
const notifiedAtRender: number[] = [];
const handleAdd = jest.fn();

const Registering = () => {
  useInjectReducer({ key: 'second', reducer: second.reducer });
  useInjectSaga({ key: 'second', saga: listen });
  notifiedAtRender.push(notified.mock.calls.length);
  const dispatch = useAppDispatch();
  const count = useAppSelector((state) => entry(state, 'second')?.count);
  useEffect(() => void dispatch(second.actions.add()), [dispatch]);
  return <Text>{`count ${count}`}</Text>;
};

function* listen() {
  yield takeEvery(second.actions.add.type, handleAdd);
}

describe('the store', () => {
  it('is empty until slices are registered', () => {
    const store = configureAppStore();
    store.dispatch(first.actions.add());
    expect(store.getState()).toEqual({});
  });

  it("keeps a slice's state and starts its workflow only once if both are registered again", () => {
    const store = configureAppStore();
    const handled = jest.fn();
    const saga = function* () {
      yield takeEvery(first.actions.add.type, handled);
    };
    for (let time = 0; time < 2; time++) {
      store.injectReducer('first', first.reducer);
      store.injectSaga('first', saga);
      store.dispatch(first.actions.add());
    }
    expect(entry(store.getState(), 'first')).toEqual({ count: 2 });
    expect(handled).toHaveBeenCalledTimes(2);
  });

  it("returns the same state object while nothing changes, so that selectors don't run again", () => {
    const store = configureAppStore();
    store.injectReducer('first', first.reducer);
    const state = store.getState();
    expect(store.getState()).toBe(state);
    store.dispatch({ type: 'nobody listens' });
    expect(entry(store.getState(), 'first')).toBe(entry(state, 'first'));
  });

  it("lets a component's first effect use the slice that the component registers, without notifying subscribers", async () => {
    const store = configureAppStore();
    store.injectReducer('first', first.reducer);
    store.subscribe(notified);
    const screen = render(
      <Provider store={store}>
        <Registering />
      </Provider>,
    );
    await act(async () => {});
    expect(notifiedAtRender[0]).toBe(0);
    expect(handleAdd).toHaveBeenCalledTimes(1);
    expect(screen.getByText('count 1')).toBeTruthy();
  });
});

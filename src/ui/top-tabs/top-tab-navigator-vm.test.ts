import { TopTabNavigatorVM } from './top-tab-navigator-vm';

const tabs = Array.from({ length: 8 }, (_, index) => {
  const id = String(index);
  return { routeName: 'K', uniqId: id, tabProps: { el: { id } } };
});

const activeAfter = (target?: string) => {
  const vm = new TopTabNavigatorVM();
  vm.init(tabs, true, 2);
  if (target) vm.onFocus({ target });
  return vm.screenState.filter((screen) => screen.isActive).map((screen) => screen.name);
};

it.each([
  [undefined, ['K0', 'K1', 'K2']],
  ['K5-x1', ['K3', 'K4', 'K5', 'K6', 'K7']],
  ['K0-x2', ['K0', 'K1', 'K2']],
  ['Elsewhere-x3', ['K0', 'K1']],
])('keeps the content of screens near the focused one: focus on %s, screens %j', (target, active) => {
  expect(activeAfter(target)).toEqual(active);
});

it('keeps the content of all screens by default', () => {
  const vm = new TopTabNavigatorVM();
  vm.init(tabs);
  vm.onFocus({ target: 'K5-x1' });
  expect(vm.screenState).toEqual([]);
});

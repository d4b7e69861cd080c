export { selectOutcomes } from './event-outcomes';
export {
  makeMarketOutcomesSelector,
  type ShownOutcomesCategory,
  selectMarketGroupsByEventV4,
  selectOutcomesCategoriesFiltered,
} from './outcomes';

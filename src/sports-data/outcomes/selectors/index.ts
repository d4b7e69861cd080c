export { selectOutcomes } from './event-outcomes';
export {
  makeMarketOutcomesSelector,
  type ShownOutcomesCategory,
  selectMarketGroupsByEvent,
  selectMarketGroupsByEventV4,
  selectOutcomesCategoriesFiltered,
} from './outcomes';

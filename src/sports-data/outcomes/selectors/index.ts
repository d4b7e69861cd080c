export {
  makeMarketOutcomesSelector,
  type ShownOutcomesCategory,
  selectMarketGroupsByEvent,
  selectMarketGroupsByEventV4,
  selectOutcomes,
  selectOutcomesCategoriesFiltered,
} from './outcomes';

export { InsetsWatcher } from './InsetsWatcher';
export { ILayoutServiceTid, LayoutService } from './layout-service';

import { BottomPanelVM } from './bottom-panel-vm';
import { BottomPanelTypes } from './panel-contents';

const { BasketSettings, FastOrdinar } = BottomPanelTypes;

it('drops the close callback of a content that is replaced, even of one that can’t be closed', () => {
  const panel = new BottomPanelVM();
  const onClose = jest.fn();
  panel.openPanel({ component: BasketSettings, onClose, preventClose: true });
  panel.closePanel();
  expect(panel.Component).toBe(BasketSettings);
  panel.openPanel({ component: FastOrdinar });
  panel.closePanel();
  expect(panel.Component).toBeUndefined();
  expect(onClose).not.toHaveBeenCalled();
});

it('keeps a content that the close callback opens, and lets it slide in', () => {
  const panel = new BottomPanelVM();
  const onClose = jest.fn(() => panel.openPanel({ component: BasketSettings, runOnlyBefore: true }));
  panel.openPanel({ component: BasketSettings, onClose });
  panel.updatePrev();
  const { arrivals } = panel;
  panel.closePanel();
  expect(panel).toMatchObject({ Component: BasketSettings, runOnlyBefore: true, arrivals: arrivals + 1 });
  expect(panel.PrevComponentName).toBeUndefined();
  panel.closePanel();
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('replaces a content in place if it has the name of the one that slid in', () => {
  const panel = new BottomPanelVM();
  panel.openPanel({ component: BasketSettings });
  panel.updatePrev();
  const { arrivals } = panel;
  panel.openPanel({ component: BasketSettings });
  expect(panel.arrivals).toBe(arrivals);
  panel.openPanel({ component: FastOrdinar });
  expect(panel.arrivals).toBe(arrivals + 1);
});

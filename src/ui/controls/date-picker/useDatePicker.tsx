import { useInject } from '@/core/ioc';
import { IBottomPanelVMTid, type PanelContentProps, panelContentWith } from '@/ui/overlays/panel';
import { DatePicker, type DatePickerProps } from './DatePicker';

type DateRequest = Omit<DatePickerProps, 'onCancel'>;

const DatePickerPanel = ({ closePanel, onConfirm, ...props }: DateRequest & PanelContentProps) => (
  <DatePicker
    {...props}
    onCancel={closePanel}
    onConfirm={(date) => {
      closePanel();
      onConfirm(date);
    }}
  />
);
DatePickerPanel.title = 'date' as const;

/**
 * Returns a function that asks the user for a day in the bottom panel. `onConfirm` isn't called if the user closes the
 * panel.
 */
export const useDatePicker = () => {
  const { openPanel } = useInject(IBottomPanelVMTid);
  return (request: DateRequest) => openPanel({ component: panelContentWith(DatePickerPanel, request) });
};

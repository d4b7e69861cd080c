import { useState } from 'react';
import { EToastNotificationType, ToastNotification } from '@/ui/overlays/toast';
import { Sample, SampleTitle } from '../Sample';

const { SUCCESS, ERROR, WARNING, DEFAULT } = EToastNotificationType;

/** A notification that appears again each time it has closed. */
const ToastSample = ({ type }: { type: EToastNotificationType }) => {
  const [turn, setTurn] = useState(0);
  return (
    <ToastNotification
      key={turn}
      data={{ title: 'Title', subtitle: 'Subtitle', type }}
      afterAnimation={() => setTurn(turn + 1)}
    />
  );
};

export const NotificationsPreview = () => (
  // Notifications move down when they appear, so leave space below the last one.
  <Sample style={{ paddingBottom: 57 }}>
    <SampleTitle text="Toast notification" />
    {[SUCCESS, ERROR, WARNING, DEFAULT].map((type) => (
      <ToastSample key={type} type={type} />
    ))}
  </Sample>
);

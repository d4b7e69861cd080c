import { useEffect, useState } from 'react';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { selectUpcomingEventsLoading } from '@/event-lists/home/data/selectors';
import { pageSplash } from '@/platform/page-splash';
import { ShapeConfig } from './BootShape';
import { IBootScreenVMTid } from './boot-screen-vm';
import { drawRing, originalSize } from './ring';

/**
 * Ends the web page's splash screen with an animation in which a white ring grows over the whole screen. The app's
 * first screen opens behind the ring as soon as its matches have loaded, but at the latest when the ring has grown to
 * its full size.
 */
export const PageRing = () => {
  const { shapesCoordinates, bootAnimationComplete } = useInject(IBootScreenVMTid);
  const isHomeLoading = useAppSelector(selectUpcomingEventsLoading);
  const [stage, setStage] = useState<'growing' | 'grown'>();

  useEffect(() => {
    const shape = { ...originalSize, ...shapesCoordinates, ...ShapeConfig, path: drawRing(1, 0, 0) };
    let timer: ReturnType<typeof setTimeout>;
    void pageSplash?.end(shape).then(() => {
      setStage('growing');
      timer = setTimeout(() => setStage('grown'), shape.duration);
    });
    return () => clearTimeout(timer);
  }, [shapesCoordinates]);

  const isDue = stage === 'grown' || (stage === 'growing' && !isHomeLoading);
  useEffect(() => {
    if (isDue) bootAnimationComplete();
  }, [isDue, bootAnimationComplete]);
  return null;
};

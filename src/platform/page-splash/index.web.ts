import type { GrowingShape, PageSplash } from './types';

export type { GrowingShape } from './types';

const SVG = 'http://www.w3.org/2000/svg';

const draw = ({ path, width, height }: GrowingShape) => {
  const shape = document.createElementNS(SVG, 'svg');
  shape.setAttribute('viewBox', `0 0 ${width} ${height}`);
  shape.setAttribute(
    'style',
    `width:${width}px;margin:${-height / 2}px ${-width / 2}px;transform-origin:0 0`,
  );
  const outline = document.createElementNS(SVG, 'path');
  outline.setAttribute('d', path);
  outline.setAttribute('fill', '#fff');
  outline.setAttribute('fill-rule', 'evenodd');
  shape.append(outline);
  return shape;
};

const find = () => document.getElementById('splash');

const removePictures = (splash: Element) => {
  for (const picture of splash.querySelectorAll(':scope > :not(.beta)')) picture.remove();
};

const original = find()?.cloneNode(true);

/**
 * Shows the splash screen again, without its logo. The app removes the splash screen while there is no connection, but
 * needs it for the closing animation when the connection returns.
 */
const restore = () => {
  const splash = original?.cloneNode(true);
  if (!(splash instanceof HTMLElement)) return;
  removePictures(splash);
  return document.body.appendChild(splash);
};

export const pageSplash: PageSplash | undefined = {
  isShown: () => find() !== null,
  async end(shape) {
    const splash = find() ?? restore();
    if (!splash) return;
    await Promise.allSettled(splash.getAnimations({ subtree: true }).map(({ finished }) => finished));
    const drawing = draw(shape);
    removePictures(splash);
    splash.append(drawing);
    const { shift, scale, duration } = shape;
    const growth = drawing.animate(
      { transform: ['none', `translate(${shift.x}px,${shift.y}px) scale(${scale})`] },
      { duration, easing: 'ease-in-out', fill: 'forwards' },
    );
    // Fade out the splash screen while the ring of its logo grows, so that the app below becomes visible before the end
    // of the animation.
    splash.animate({ opacity: [1, 1, 0] }, { duration, fill: 'forwards' });
    await growth.ready;
    const end = performance.now() + duration;
    // Don't wait for the animation's `finish` event. It arrives one frame after the end, and the splash screen would
    // cover the app until then.
    const removeInTime = () => {
      if (performance.now() < end) requestAnimationFrame(removeInTime);
      else splash.remove();
    };
    removeInTime();
  },
  remove: () => find()?.remove(),
};

import type { GrowingMark, PageSplash } from './types';

export type { GrowingMark } from './types';

const SVG = 'http://www.w3.org/2000/svg';

const draw = ({ path, width, height }: GrowingMark) => {
  const mark = document.createElementNS(SVG, 'svg');
  mark.setAttribute('viewBox', `0 0 ${width} ${height}`);
  mark.setAttribute('style', `width:${width}px;margin:${-height / 2}px ${-width / 2}px;transform-origin:0 0`);
  const outline = document.createElementNS(SVG, 'path');
  outline.setAttribute('d', path);
  outline.setAttribute('fill', '#fff');
  outline.setAttribute('fill-rule', 'evenodd');
  mark.append(outline);
  return mark;
};

const find = () => document.getElementById('splash');

export const pageSplash: PageSplash | undefined = {
  async end(mark) {
    const splash = find();
    if (!splash) return;
    await Promise.allSettled(splash.getAnimations({ subtree: true }).map(({ finished }) => finished));
    const drawing = draw(mark);
    for (const picture of splash.querySelectorAll(':scope > :not(.beta)')) picture.remove();
    splash.append(drawing);
    const { shift, scale, duration } = mark;
    const growth = drawing.animate(
      { transform: ['none', `translate(${shift.x}px,${shift.y}px) scale(${scale})`] },
      { duration, easing: 'ease-in-out', fill: 'forwards' },
    );
    await growth.ready;
    const end = performance.now() + duration;
    // The animation's own end is told a drawing later, which it would still cover.
    const removeInTime = () => {
      if (performance.now() < end) requestAnimationFrame(removeInTime);
      else splash.remove();
    };
    removeInTime();
  },
  remove: () => find()?.remove(),
};

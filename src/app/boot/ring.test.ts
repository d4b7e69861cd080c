import { getPathCoordinates } from './ring';

describe('the growing ring of the boot screen', () => {
  it.each([
    { width: 360, height: 800, scale: 31 },
    { width: 390, height: 844, scale: 33 },
    { width: 428, height: 926, scale: 35 },
    { width: 10, height: 10, scale: 3 },
  ])('covers $width × $height points at $scale times its original size', ({ scale, ...screen }) => {
    expect(getPathCoordinates(screen).scale).toBe(scale);
  });

  it('stays in the middle of the screen', () => {
    const { shift, viewBox } = getPathCoordinates({ width: 360, height: 800 });
    expect(viewBox).toBe('-141.5 -368 360 800');
    expect(shift.x).toBeCloseTo(-1156.12, 2);
    expect(shift.y).toBeCloseTo(-896.26, 1);
  });
});

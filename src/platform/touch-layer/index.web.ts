export const ownTouchesOnly = 'box-only';

export const TouchLayer = () => null;

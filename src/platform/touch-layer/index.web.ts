export const ownTouchesOnly = 'box-only';

export const TouchLayer = () => null;

export const catchesTalkBack = {};

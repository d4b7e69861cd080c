export { IconCNFlag } from './IconCNFlag';
export { IconKZFlag } from './IconKZFlag';
export { IconRUFlag } from './IconRUFlag';
export { IconUKFlag } from './IconUKFlag';
export { IconUZFlag } from './IconUZFlag';

import { following } from '../following';

export const IconCNFlag = following(16, 16, (rest) => rest.flags.IconCNFlag);
export const IconKZFlag = following(20, 15, (rest) => rest.flags.IconKZFlag);
export const IconRUFlag = following(20, 15, (rest) => rest.flags.IconRUFlag);
export const IconUKFlag = following(20, 15, (rest) => rest.flags.IconUKFlag);
export const IconUZFlag = following(20, 15, (rest) => rest.flags.IconUZFlag);

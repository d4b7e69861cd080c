import * as flags from '@/icons/flags';
import { artworkIcons } from './artwork-icons';
import { generalIcons } from './general-icons';
import { interfaceIcons } from './interface-icons';
import { sportIcons } from './sport-icons';

export const COUNTRIES_ICON_MAP = {
  RuFlag: flags.IconRUFlag,
  UKFlag: flags.IconUKFlag,
  KZFlag: flags.IconKZFlag,
  CNFlag: flags.IconCNFlag,
  UZFlag: flags.IconUZFlag,
};

export const ICON_MAP = {
  ...COUNTRIES_ICON_MAP,
  ...interfaceIcons,
  ...generalIcons,
  ...artworkIcons,
  ...sportIcons,
};

export type IconName = keyof typeof ICON_MAP;

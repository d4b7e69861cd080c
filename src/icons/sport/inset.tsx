import { observer } from 'mobx-react-lite';
import type { DrawingProps } from '../frame';
import type { IconSportUnknown } from './IconSportUnknown';

const place = { margin: 4 };

/**
 * Adds a margin to an icon of 16 by 16 units, so that it takes the same space as icons of 24 by 24. The margin
 * replaces the caller's style.
 */
export const inset = (Drawing: typeof IconSportUnknown) =>
  observer((props: DrawingProps) => <Drawing {...props} style={place} />);

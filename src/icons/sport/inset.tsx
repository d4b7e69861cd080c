import { observer } from 'mobx-react-lite';
import type { DrawingProps } from '../frame';
import type { IconSportUnknown } from './IconSportUnknown';

const place = { margin: 4 };

/** A picture on 16 units takes the room of the others' 24, whatever style the caller gives. */
export const inset = (Drawing: typeof IconSportUnknown) =>
  observer((props: DrawingProps) => <Drawing {...props} style={place} />);

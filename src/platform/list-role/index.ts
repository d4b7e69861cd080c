import type { Role } from 'react-native';
import { isAndroid } from '../operating-system';

/**
 * Returns the role for a scrollable list of tabs or options. Android gets none, because TalkBack doesn't scroll lists
 * with such a role, so users couldn't reach the items outside the visible part.
 */
export const getListRole = (role?: Role) => (isAndroid ? undefined : role);

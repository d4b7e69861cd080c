import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { STYLE_TOP_BAR_HEIGHT } from '@/ui/header';

/** With the system's bar, above which it begins. For observers. */
export const useTopBarHeight = () => useInject(ILayoutServiceTid).insets.top + STYLE_TOP_BAR_HEIGHT;

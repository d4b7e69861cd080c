import { type RefObject, useEffect } from 'react';
import { View, type ViewProps } from 'react-native';

/** Nothing is moved while a list scrolls. */
const REST = 150;

/** Browsers that can't move an element take it out and put it in again, which costs its focus. */
const put = 'moveBefore' in Element.prototype ? 'moveBefore' : 'insertBefore';

const getTop = ({ style }: HTMLElement) => Number.parseFloat(style.top);

/** The row that has the focus stays, and the others go around it. */
const sort = (list: HTMLElement) => {
  const rows = ([...list.children] as HTMLElement[]).sort((a, b) => getTop(a) - getTop(b));
  if (!rows.length) return;
  const focused = rows.findIndex((row) => row.contains(document.activeElement));
  const fixed = Math.max(focused, 0);
  rows.slice(fixed).reduce((above, row) => {
    if (above.nextSibling !== row) list[put](row, above.nextSibling);
    return row;
  });
  rows.slice(0, fixed + 1).reduceRight((below, row) => {
    if (row.nextSibling !== below) list[put](row, below);
    return row;
  });
};

const unsorted = new Set<HTMLElement>();
let timer: ReturnType<typeof setTimeout>;

const sortSoon = () => {
  clearTimeout(timer);
  timer = setTimeout(sortAll, REST);
};

const sortAll = () => {
  for (const list of unsorted) {
    // A press ends on the element that it began on, or isn't one.
    if (list.matches(':active')) continue;
    sort(list);
    unsorted.delete(list);
  }
  if (unsorted.size) sortSoon();
};

window.addEventListener('keydown', ({ key }) => key === 'Tab' && sortAll(), true);

interface OrderedRowProps extends ViewProps {
  ref: RefObject<View | null>;
  /** In the list. */
  index: number;
}

export const OrderedRow = ({ index, ...props }: OrderedRowProps) => {
  const { ref } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another index is another place
  useEffect(() => {
    const list = (ref.current as HTMLElement | null)?.parentElement;
    if (!list) return;
    unsorted.add(list);
    sortSoon();
  }, [index, ref]);
  return <View {...props} />;
};

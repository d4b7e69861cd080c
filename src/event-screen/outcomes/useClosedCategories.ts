import { useCallback, useState } from 'react';
import type { ShownOutcomesCategory } from '@/sports-data/outcomes/selectors';

/** Stores which categories the user has collapsed. A category that disappears and comes back is expanded again. */
export const useClosedCategories = (categories: readonly ShownOutcomesCategory[]) => {
  const [closedIds, setClosedIds] = useState<ReadonlySet<number>>(new Set());
  const toggle = useCallback(
    (id: number) =>
      setClosedIds((ids) => new Set(ids.has(id) ? [...ids].filter((other) => other !== id) : [...ids, id])),
    [],
  );

  const listed = categories.map(({ vCategoryId }) => vCategoryId).filter((id) => closedIds.has(id));
  if (listed.length < closedIds.size) setClosedIds(new Set(listed));
  return { closedIds, toggle };
};

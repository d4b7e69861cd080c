import { useCallback, useState } from 'react';
import type { ShownOutcomesCategory } from '@/sports-data/outcomes/selectors';

/** Stores which sections of markets the user has collapsed. A section that disappears and returns is expanded. */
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

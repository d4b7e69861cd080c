import { useState } from 'react';

/** @kept Once all images have loaded it stays so, also when their number changes. */
export function useSponsorsImageLoading(imageCount: number) {
  const [loadedCount, setLoadedCount] = useState(0);
  const [allImagesLoaded, setAllImagesLoaded] = useState(false);
  if (!allImagesLoaded && loadedCount === imageCount) setAllImagesLoaded(true);

  return { allImagesLoaded, handleImageLoad: () => setLoadedCount((count) => count + 1) };
}

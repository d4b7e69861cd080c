import { useState } from 'react';

/**
 * @kept Not used by this app, but by a separate web client. Returns whether all images have loaded. The result stays
 * true if images are added later.
 */
export function useSponsorsImageLoading(imageCount: number) {
  const [loadedCount, setLoadedCount] = useState(0);
  const [allImagesLoaded, setAllImagesLoaded] = useState(false);
  if (!allImagesLoaded && loadedCount === imageCount) setAllImagesLoaded(true);

  return { allImagesLoaded, handleImageLoad: () => setLoadedCount((count) => count + 1) };
}

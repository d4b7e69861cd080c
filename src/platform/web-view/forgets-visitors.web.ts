/** No page in a frame is private: it has the browser's own cookies. */
export const forgetsVisitors = false;

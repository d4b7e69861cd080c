export const useAnnouncement = (..._texts: (string | undefined)[]) => {};

export const useAnnouncement = (..._texts: (string | undefined)[]) => {};
export const useChangeAnnouncement = (_text: string, _key?: string | null, _typed?: string) => {};

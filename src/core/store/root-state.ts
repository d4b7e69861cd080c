/**
 * The state of the store. Each slice adds its own entry in its file by declaration merging:
 *
 *     declare module '@/core/store/root-state' {
 *       interface RootState { languagesProvider: LanguagesState }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: each slice adds its entry
export interface RootState {}

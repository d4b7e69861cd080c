/**
 * The state of every registered slice under its key. Each slice adds its own entry beside its reducer:
 *
 *     declare module '@/core/store/root-state' {
 *       interface RootState { languagesProvider: LanguagesState }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices fill it
export interface RootState {}

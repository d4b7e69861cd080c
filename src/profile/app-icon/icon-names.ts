/** The names of the icons on Android. The app also uses them as ids on iOS. */
export const EIcons = { Icon1: 'ic_launcher1', Icon2: 'ic_launcher2', Icon3: 'ic_launcher3' } as const;
export type EIcons = (typeof EIcons)[keyof typeof EIcons];

export const EIconsIOS: Record<EIcons, string> = {
  ic_launcher1: 'icLauncher1',
  ic_launcher2: 'icLauncher2',
  ic_launcher3: 'icLauncher3',
};

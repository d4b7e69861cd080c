import { GlobalColors } from './global-colors';

export const light = {
  Surface: {
    BgPrimary: GlobalColors.$Base[5],
    BgPrimaryElevation: GlobalColors.$Base[5],
    BgSecondary: GlobalColors.$Base[0],
    BgTertiary: GlobalColors.$Base[0],
    ShadowPrimary: GlobalColors.$Shadow[12],
    ShadowPrimaryInversed: GlobalColors.$Shadow[24],
    ShadowPrimaryPressed: GlobalColors.$Shadow[22],
    ShadowPrimaryInversedPressed: GlobalColors.$Shadow[44],
    ShadowSecondary: GlobalColors.$Shadow[6],
    AccentPrimary: GlobalColors.$Base[95],
    AccentPrimaryInversed: GlobalColors.$Base[0],
    AccentPrimaryPressed: GlobalColors.$Base[85],
    AccentPrimaryInversedPressed: GlobalColors.$Base[15],
    AccentSecondary: GlobalColors.$Base[80],
    AccentSecondaryLight: GlobalColors.$Base[3],
    AccentAdditional: GlobalColors.$Base[0],
    PermanentWhite: GlobalColors.$Base[0],
    PermanentWhitePressed: GlobalColors.$Base[5],
    TransparentPrimary: GlobalColors.$Transparent[20],
    TransparentSecondary: GlobalColors.$Transparent[10],
    Error: GlobalColors.Red[5],
  },
  Content: {
    Primary: GlobalColors.$Base[95],
    Secondary: GlobalColors.$Base[40],
    SecondaryNew: GlobalColors.$Base[60],
    Light: GlobalColors.$Base[30],
    Ghost: GlobalColors.$Base[15],
    Inverse: GlobalColors.$Base[0],
    PermanentWhite: GlobalColors.$Base[0],
    PermanentBlack: GlobalColors.$Base[95],
    TransparentSecondary: GlobalColors.$Transparent[40],
    TransparentPrimary: GlobalColors.$Transparent[75],
    PurplePrimary: GlobalColors.Purple,
  },
  Divider: {
    Primary: GlobalColors.$Shadow[12],
    Accent: GlobalColors.$Base[85],
    TransparentSecondary: GlobalColors.$Transparent[10],
    TransparentPrimary: GlobalColors.$Transparent[20],
    Up: GlobalColors.$Base[5],
  },
  Native: {
    PrimaryBG: '#CED0D5',
    PrimaryAccent: '#FCFCFE',
    Text: '#000000',
  },
  ShadowView: {
    Elevation4ptBadges: GlobalColors.$ShadowView[8],
    Elevation8ptCards: GlobalColors.$ShadowView[8],
    Elevation16pt_level0: GlobalColors.$ShadowView[16],
    Elevation16pt_level1: GlobalColors.$ShadowView[12],
    Elevation32pt_level0: GlobalColors.$ShadowView[16],
    Elevation32pt_level1: GlobalColors.$ShadowView[8],
  },
  Icon: {
    Secondary: GlobalColors.$Base[40],
    Ghost: GlobalColors.$Base[15],
    PermanentWhite: GlobalColors.$Base[0],
  },
  Button: {
    Primary: GlobalColors.$Base[85],
    Ghost: GlobalColors.$Base[3],
  },
  BottomOpacity: '#1a1a1a33',
  Volume: {
    From: '#FDFDFD',
    To: '#F3F3F3',
  },
  Wave: {
    Default: '#f0f0f0',
    Level0: '#CCCCCC00',
    Level1: '#CCCCCC99',
  },
} as const;

type Texts<Group> = { [Name in keyof Group]: Group[Name] extends string ? string : Texts<Group[Name]> };

/** The colour names that every theme defines. */
export type ColorTokenSet = Texts<typeof light>;

const EColor = { EMPTY: 'none' } as const;

/** The groups of sports whose icons have the same colours. `SPORT_COLOR_GROUPS` contains the group of each sport. */
export const ESportIconColorView = {
  BLACK: 'black',
  BLACK_2: 'black2',
  BLUE_1: 'blue1',
  BLUE_2: 'blue2',
  BLUE_3: 'lightBlue',
  BLUE_4: 'blue4',
  BLUE_5: 'blue5',
  BROWN: 'brown',
  BROWN_1: 'brown1',
  GRAY: 'gray',
  GRAY_1: 'gray_1',
  GREEN: 'green',
  GREEN_1: 'green1',
  GREEN_2: 'green2',
  GREEN_3: 'green3',
  GREEN_4: 'green4',
  ORANGE: 'orange',
  ORANGE_1: 'orange1',
  PURPLE: 'purple',
  PURPLE_1: 'purple1',
  PURPLE_2: 'purple2',
  RED: 'red',
  RED_1: 'red1',
  RED_2: 'red2',
  RED_3: 'red3',
  YELLOW: 'yellow',
  YELLOW_1: 'yellow1',
  YELLOW_2: 'yellow2',
  YELLOW_3: 'yellow3',
  YELLOW_4: 'yellow4',
  NONE: 'none',
} as const;
export type ESportIconColorView = (typeof ESportIconColorView)[keyof typeof ESportIconColorView];

/** The colours of a sport's icon. `EColor.EMPTY` means no colour. */
interface SportColors {
  main: string;
  background: string;
  wrapperColor: string;
}

type ColorTable = Record<ESportIconColorView, SportColors>;

const { EMPTY } = EColor;

const row = (main: string, background: string, wrapperColor: string = EMPTY): SportColors => ({
  main,
  background,
  wrapperColor,
});

export const SPORT_ICON_COLORS_VIEW_LIGHT_THEME: ColorTable = {
  black: row('#1A1A1A', '#F2F2F2'),
  black2: row('#222222', '#F2F2F2'),
  blue1: row('#195DE5', '#E8EFFC'),
  blue2: row('#1919E5', '#E8E8FC'),
  lightBlue: row('#19A1E5', '#E8F6FC'),
  blue4: row(EMPTY, EMPTY, '#E5F4FF'),
  blue5: row('#0D0D0D', EMPTY, '#E2E7EF'),
  brown: row('#DC9E61', '#FAF2EA', '#FAF2EA'),
  brown1: row('#333E48', EMPTY, '#FFE5CC'),
  gray: row('#0D0D0D', EMPTY, '#E2E7EF'),
  gray_1: row('#333E48', EMPTY, '#E2E7EF'),
  green: row(EMPTY, EMPTY, '#ECF8EE'),
  green1: row('#33CB33', '#EBFAEB'),
  green2: row('#3AAC3A', '#ECF8EE'),
  green3: row('#19E5A1', '#E8FCEF'),
  green4: row('#19E55D', '#E8FCEF'),
  orange: row('#FE7F00', '#FFF9E5'),
  orange1: row('#FAB267', '#F2F2F2'),
  purple: row('#A119E5', '#F6E8FC', '#F6E8FC'),
  purple1: row(EMPTY, EMPTY, '#F6E8FC'),
  purple2: row(EMPTY, EMPTY, '#EEE8FF'),
  red: row('#E51A1A', '#FBE9E9'),
  red1: row('#0D0D0D', EMPTY, '#FBE9E9'),
  red2: row('#E51A1A', '#FEE9E7'),
  red3: row('#F53D3D', '#FEE9E7'),
  yellow: row('#FEBF00', '#FFF9E5'),
  yellow1: row('#98CB33', '#F5FAEB'),
  yellow2: row('#FAA300', EMPTY, '#F8F3E2'),
  yellow3: row('#0D0D0D', EMPTY, '#FFF3C8'),
  yellow4: row('#0D0D0D', EMPTY, '#EDE8D7'),
  none: row(EMPTY, EMPTY),
};

export const SPORT_ICON_COLORS_VIEW_DARK_THEME: ColorTable = {
  black: row('#FFFFFF', '#333333'),
  black2: row('#FFFFFF', '#333333'),
  blue1: row('#4E7FFF', '#333333'),
  blue2: row('#4E7FFF', '#333333'),
  lightBlue: row('#5EC9FF', '#333333'),
  blue4: row(EMPTY, EMPTY, '#122C5A'),
  blue5: row('#FFFFFF', EMPTY, '#122C5A'),
  brown: row('#DC9E61', '#333333', '#333333'),
  brown1: row('#FFFFFF', EMPTY, '#613000'),
  gray: row('#FFFFFF', EMPTY, '#303848'),
  gray_1: row('#FFFFFF', EMPTY, '#303848'),
  green: row(EMPTY, EMPTY, '#1C3A1C'),
  green1: row('#43B243', '#333333'),
  green2: row('#43B243', '#333333'),
  green3: row('#19E5A1', '#333333'),
  green4: row('#19E55D', '#333333'),
  orange: row('#FE7F00', '#333333'),
  orange1: row('#FAB267', '#333333'),
  purple: row('#B447EB', '#340F47', '#340F47'),
  purple1: row(EMPTY, EMPTY, '#340F47'),
  purple2: row(EMPTY, EMPTY, '#20104A'),
  red: row('#EF4848', '#333333'),
  red1: row('#FFFFFF', EMPTY, '#481A1A'),
  red2: row('#E51A1A', '#333333'),
  red3: row('#F53D3D', '#44091E'),
  yellow: row('#FFCF41', '#333333'),
  yellow1: row('#B7EA51', '#333333'),
  yellow2: row('#FAAB18', EMPTY, '#4D3E00'),
  yellow3: row('#FFFFFF', EMPTY, '#353227'),
  yellow4: row('#FFFFFF', EMPTY, '#3C3829'),
  none: row(EMPTY, EMPTY),
};

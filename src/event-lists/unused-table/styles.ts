import { fonts, GlobalColors, makeStyleSheetFromTheme } from '@/ui/theme';

const { size, weight } = fonts;

/** @kept Not used by this app, but by other apps that share this code and show events in a table. */
export const getStyleTable = makeStyleSheetFromTheme(({ Surface, Content, Divider }) => ({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  caption: { fontSize: size.s, lineHeight: 16, textTransform: 'capitalize', color: Content.Secondary },
  eventsCaption: { width: '50%', paddingLeft: 16 },
  columnCaptions: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  columnCaption: { textAlign: 'center' },
  sport: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingLeft: 16,
    borderBottomWidth: 1,
    borderColor: Divider.Primary,
  },
  sportName: { fontSize: size.m, lineHeight: 20, fontWeight: weight.bold, color: Content.Primary },
  date: { minHeight: 16, paddingHorizontal: 16 },

  row: { flexDirection: 'row', minHeight: 64, borderBottomWidth: 1, borderColor: Divider.Primary },
  info: { flex: 1, justifyContent: 'space-between', paddingVertical: 7, paddingLeft: 16, paddingRight: 8 },
  team: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 18 },
  serves: { width: 2, height: 12, borderRadius: 1, backgroundColor: GlobalColors.Green[50] },
  name: { flexShrink: 1, fontSize: size.m, lineHeight: 18, color: Content.Primary },
  start: { fontSize: size.xs, lineHeight: 14, color: Content.Secondary },

  cells: { flexDirection: 'row', borderLeftWidth: 1, borderColor: Divider.Primary },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 40,
    borderRightWidth: 1,
    borderColor: Divider.Primary,
  },
  odd: { fontSize: size.m, lineHeight: 20, fontWeight: weight.bold, color: Content.Primary },
  line: {
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: size.xs,
    lineHeight: 16,
    color: Content.Secondary,
    backgroundColor: Surface.ShadowPrimary,
  },
  suspended: { opacity: 0.2 },
  suspension: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 32,
    borderRadius: 15,
  },
}));

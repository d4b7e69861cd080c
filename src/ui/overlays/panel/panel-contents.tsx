import { createElement, type FunctionComponent } from 'react';
import { createSlot, type Slot } from '@/core/slots';
import { namesOf } from '@/core/utils/names-of';
import type { TextKey } from '@/localization/dictionaries';

/*
 * What the bottom panel can show. The contents belong to features; whoever opens one needs only its name.
 *
 * To add a content:
 * 1. Name it here, in `EBottomPanelContent` and `BottomPanelTypes`.
 * 2. If an opener has to tell it something, declare that beside its component:
 *
 *        declare module '@/ui/overlays/panel/panel-contents' {
 *          interface PanelParameters { HeadToHeadPanel: { matchId: string } }
 *        }
 *
 * 3. Fill its place in the feature's file in `app/features/`: `panelSlots.HeadToHeadPanel.fill(HeadToHeadPanel)`.
 *
 * To open it from anywhere, with or without such parameters:
 *
 *     openPanel({ component: BottomPanelTypes.BasketSettings });
 *     openPanel({ component: panelContentWith(BottomPanelTypes.HeadToHeadPanel, { matchId }) });
 */

export const EBottomPanelContent = namesOf(
  'BetsTypes',
  'BetBottomPanel',
  'SelectChampionship',
  'RateApp',
  'EnableCode',
  'Authorize',
  'TransactionPanel',
  'BasketSettings',
  'FavoriteAmountPanel',
  'DownloadNewVersion',
  'FastOrdinar',
  'HeadToHeadPanel',
  'ShareEvent',
);
export type EBottomPanelContent = keyof typeof EBottomPanelContent;

/** What openers tell a content, under its name. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface PanelParameters {}

/** What every content gets from the panel: a way to ask for being closed. */
export interface PanelContentProps {
  closePanel: () => void;
}

type PropsOf<Name extends EBottomPanelContent> = PanelContentProps &
  (Name extends keyof PanelParameters ? PanelParameters[Name] : unknown);

type PanelSlots = { [Name in EBottomPanelContent]: Slot<FunctionComponent<PropsOf<Name>>> };

/** One for each content. While its feature isn't there, the panel is empty. */
export const panelSlots = Object.fromEntries(
  Object.keys(EBottomPanelContent).map((name) => [name, createSlot(`panel: ${name}`, () => null)]),
) as unknown as PanelSlots;

interface PanelContentTraits {
  /** By which screen readers call the panel. */
  title?: TextKey;
  /** It shrinks to the room that there is and scrolls a part of itself. The panel scrolls all others as a whole. */
  scrollsItself?: boolean;
}

/**
 * The panel tells contents apart by this name: one of the name that is shown replaces it in place, any other
 * slides in. A function's own name won't do, as minifiers change it.
 */
type Named<Props> = FunctionComponent<Props> & { contentName: string } & PanelContentTraits;
export type PanelContent = Named<PanelContentProps>;

const named = <Props,>(
  contentName: string,
  Content: FunctionComponent<Props>,
  { title, scrollsItself }: PanelContentTraits,
): Named<Props> => Object.assign(Content, { contentName, title, scrollsItself });

const entry = <Name extends EBottomPanelContent>(name: Name, title: TextKey, traits?: PanelContentTraits) =>
  named<PropsOf<Name>>(
    name,
    (props) => {
      const Content: FunctionComponent<PropsOf<Name>> = panelSlots[name].content;
      return createElement(Content, props);
    },
    { title, ...traits },
  );

export const BottomPanelTypes = {
  BetsTypes: entry('BetsTypes', 'bets types'),
  BetBottomPanel: entry('BetBottomPanel', 'details', { scrollsItself: true }),
  SelectChampionship: entry('SelectChampionship', 'championship selection', { scrollsItself: true }),
  RateApp: entry('RateApp', 'how do you like Quelmar'),
  EnableCode: entry('EnableCode', 'set up code'),
  Authorize: entry('Authorize', 'authorize please'),
  TransactionPanel: entry('TransactionPanel', 'details'),
  BasketSettings: entry('BasketSettings', 'coupon setup'),
  FavoriteAmountPanel: entry('FavoriteAmountPanel', 'add favorite amount'),
  DownloadNewVersion: entry('DownloadNewVersion', 'app update'),
  FastOrdinar: entry('FastOrdinar', 'ordinar'),
  HeadToHeadPanel: entry('HeadToHeadPanel', 'head to head', { scrollsItself: true }),
  ShareEvent: entry('ShareEvent', 'share event'),
};

/** A content together with what its opener tells it. All of these count as one and the same content. */
export const panelContentWith = <Parameters extends object>(
  Content: FunctionComponent<PanelContentProps & Parameters> & PanelContentTraits,
  parameters: Parameters,
): PanelContent => named('with parameters', (props) => <Content {...props} {...parameters} />, Content);

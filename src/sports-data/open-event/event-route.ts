/** What goes along to every screen that shows one event: it keeps the event that it was opened with. */
export interface EventRouteParams {
  eventId: number;
}

declare module '@/core/navigation/screen-params' {
  interface ScreenParams {
    HomeLiveEvent: EventRouteParams;
    HomeLineEvent: EventRouteParams;
    LiveEvent: EventRouteParams;
    LineEvent: EventRouteParams;
  }
}

/** For navigators: another event is another screen, and the way back leads to the one before it. */
export const getEventRouteId = ({ params }: { params?: Partial<EventRouteParams> }) =>
  String(params?.eventId);

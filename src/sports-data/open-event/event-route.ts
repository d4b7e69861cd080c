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

/** Gives each event a screen of its own, so that "Back" returns to the previous event. */
export const getEventRouteId = ({ params }: { params?: Partial<EventRouteParams> }) =>
  String(params?.eventId);

/** What goes along to every screen that shows one event: it keeps the event that it was opened with. */
export interface EventRouteParams {
  eventId: number;
}

/** For navigators: another event is another screen, and the way back leads to the one before it. */
export const getEventRouteId = ({ params }: { params?: Partial<EventRouteParams> }) =>
  String(params?.eventId);

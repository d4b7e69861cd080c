import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';

/** The event that the line event screen shows. Whoever opens the screen sets it first. */
export class LineEventStore {
  eventId?: number = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setEventId(id: number) {
    this.eventId = id;
  }
}

/** The same for the live event screen. */
export class LiveEventStore {
  eventId?: number = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setEventId(id: number) {
    this.eventId = id;
  }

  clearEventId() {
    this.eventId = undefined;
  }
}

export const ILineEventStoreTid = createToken<LineEventStore>('ILineEventStore');
export const ILiveEventStoreTid = createToken<LiveEventStore>('ILiveEventStore');

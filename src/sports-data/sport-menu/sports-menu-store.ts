import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';

/** Football. */
const FIRST_SPORT_ID = '100';

/** The sports last shown in the live and in the line menu. */
export class SportsMenuStore {
  sportIdLine = FIRST_SPORT_ID;
  sportIdLive = FIRST_SPORT_ID;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setSportIdLine(id: string) {
    this.sportIdLine = id;
  }

  setSportIdLive(id: string) {
    this.sportIdLive = id;
  }
}

export const ISportsMenuStoreTid = createToken<SportsMenuStore>('ISportsMenuStore');

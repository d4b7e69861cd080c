import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import { LineTournamentScreenName } from './menus';

/** Football. */
const FIRST_SPORT_ID = '100';

/** The sports last shown in the live and in the line menu. */
export class SportsMenuStore {
  sportIdLine = FIRST_SPORT_ID;
  sportIdLive = FIRST_SPORT_ID;
  /** @kept The route of the line tab that a menu opens first, when it is built anew. Its change draws nothing. */
  initialLineSport?: string = undefined;

  constructor() {
    makeAutoObservable(this, { initialLineSport: false }, { autoBind: true });
  }

  setSportIdLine(id: string) {
    this.sportIdLine = id;
  }

  setSportIdLive(id: string) {
    this.sportIdLive = id;
  }

  /** @kept */
  updateInitialLineSportId() {
    this.initialLineSport = `${LineTournamentScreenName.LineTournaments}${this.sportIdLine}`;
  }
}

export const ISportsMenuStoreTid = createToken<SportsMenuStore>('ISportsMenuStore');

import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';
import { LineTournamentScreenName } from './menus';

const FOOTBALL_ID = '100';

/** Remembers which sports the user last opened in the menus for live and upcoming events. */
export class SportsMenuStore {
  sportIdLine = FOOTBALL_ID;
  sportIdLive = FOOTBALL_ID;
  /**
   * @kept Not used by this app, but by other apps that share this code. The route of the sport that their screen for
   * upcoming events shows first.
   */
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

  /**
   * @kept Not used by this app, but by other apps that share this code. Makes their screen for upcoming events open
   * with the sport that the user selected last.
   */
  updateInitialLineSportId() {
    this.initialLineSport = `${LineTournamentScreenName.LineTournaments}${this.sportIdLine}`;
  }
}

export const ISportsMenuStoreTid = createToken<SportsMenuStore>('ISportsMenuStore');

import { makeAutoObservable, observableRef } from 'mobx';
import type { Tournament } from '@/api/models/tournaments';
import { createToken } from '@/core/ioc';

/** The tournament that the user selected in a list of upcoming events or in the search. */
export class TournamentStore {
  tournament?: Tournament = undefined;
  /** 0 if no tournament is selected. */
  tournamentId = 0;
  tournamentName = '';

  constructor() {
    makeAutoObservable(this, { tournament: observableRef }, { autoBind: true });
  }

  setTournament(tournament: Tournament) {
    this.tournament = tournament;
    this.tournamentId = tournament.id;
    this.tournamentName = tournament.name;
  }

  /**
   * @kept Not used by this app, but by other apps that share this code and know only the id of the selected tournament.
   */
  setTournamentId(id: number) {
    this.tournamentId = id;
  }

  /**
   * @kept Not used by this app, but by other apps that share this code and know only the name of the selected
   * tournament.
   */
  setTournamentName(name: string) {
    this.tournamentName = name;
  }

  /** @kept Not used by this app, but by other apps that share this code and clear the selected tournament. */
  clearTournamentId() {
    this.tournamentId = 0;
  }

  /** @kept Not used by this app, but by other apps that share this code and clear the selected tournament. */
  clearTournamentName() {
    this.tournamentName = '';
  }
}

export const ITournamentStoreTid = createToken<TournamentStore>('ITournamentStore');

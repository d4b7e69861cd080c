import { makeAutoObservable, observableRef } from 'mobx';
import type { Tournament } from '@/api/models/tournaments';
import { createToken } from '@/core/ioc';

/** The tournament chosen in a line list or in search. */
export class TournamentStore {
  /** 0 when none is chosen. */
  tournamentId = 0;
  tournamentName = '';
  /** Known only when it was chosen in search. */
  tournament?: Tournament = undefined;

  constructor() {
    makeAutoObservable(this, { tournament: observableRef }, { autoBind: true });
  }

  setTournamentId(id: number) {
    this.tournamentId = id;
  }

  setTournamentName(name: string) {
    this.tournamentName = name;
  }

  setTournament(tournament: Tournament) {
    this.tournament = tournament;
    this.tournamentId = tournament.id;
    this.tournamentName = tournament.name;
  }

  clearTournamentId() {
    this.tournamentId = 0;
  }

  clearTournamentName() {
    this.tournamentName = '';
  }
}

export const ITournamentStoreTid = createToken<TournamentStore>('ITournamentStore');

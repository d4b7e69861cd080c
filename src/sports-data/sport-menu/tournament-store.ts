import { makeAutoObservable, observableRef } from 'mobx';
import type { Tournament } from '@/api/models/tournaments';
import { createToken } from '@/core/ioc';

/** The tournament chosen in a line list or in search. */
export class TournamentStore {
  tournament?: Tournament = undefined;
  /** 0 when none is chosen. */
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

  /** @kept For who knows no more of it than its id and name. */
  setTournamentId(id: number) {
    this.tournamentId = id;
  }

  /** @kept */
  setTournamentName(name: string) {
    this.tournamentName = name;
  }

  /** @kept */
  clearTournamentId() {
    this.tournamentId = 0;
  }

  /** @kept */
  clearTournamentName() {
    this.tournamentName = '';
  }
}

export const ITournamentStoreTid = createToken<TournamentStore>('ITournamentStore');

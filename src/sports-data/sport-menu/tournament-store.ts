import { makeAutoObservable, observableRef } from 'mobx';
import type { Tournament } from '@/api/models/tournaments';
import { createToken } from '@/core/ioc';

/** The tournament chosen in a line list or in search. */
export class TournamentStore {
  tournament?: Tournament = undefined;

  constructor() {
    makeAutoObservable(this, { tournament: observableRef }, { autoBind: true });
  }

  setTournament(tournament: Tournament) {
    this.tournament = tournament;
  }
}

export const ITournamentStoreTid = createToken<TournamentStore>('ITournamentStore');

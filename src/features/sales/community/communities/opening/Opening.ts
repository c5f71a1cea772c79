import { compareStructural, makeAutoObservable, reaction } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { fromJson } from '#/platform/functions';
import { keptForm } from '#/shell/sales/keptForm';
import type { ClueRecord } from '../shared/records';
import { type LeaderFields, leaderFieldsOf, type PlaceFields, placeFieldsOf } from './records';
import { saveLeader, savePlace } from './saveClue';

interface Progress {
  /** What is stored so far. */
  clue: ClueRecord;
  leader: LeaderFields;
  place: PlaceFields;
}

const progressOf = (clue: ClueRecord): Progress => ({
  clue,
  leader: leaderFieldsOf(clue),
  place: placeFieldsOf(clue),
});

/** A community that is being opened. Its steps share it, so that going back and forth stores and loses nothing twice. */
class Opening {
  private begun = progressOf({});
  private progress = this.begun;
  private readonly kept;

  constructor(key: string) {
    this.kept = keptForm<Progress>(`community ${key}`);
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
    reaction(
      () => this.progress,
      progress => this.kept.keep(this.isUntouched ? undefined : progress),
    );
    this.kept.read().then(this.restore);
  }

  get clue() {
    return this.progress.clue;
  }
  get leader() {
    return this.progress.leader;
  }
  get place() {
    return this.progress.place;
  }
  private get isUntouched() {
    return this.progress === this.begun;
  }
  /** Whether something would be lost that isn't stored as a clue. */
  get hasInput() {
    const { clue, leader, place } = this.progress;
    return !compareStructural([leader, place], [leaderFieldsOf(clue), placeFieldsOf(clue)]);
  }

  /** Takes the clue that it goes on from, unless it has gone on already. */
  begin(clue: ClueRecord) {
    if (!this.isUntouched) return;
    this.begun = progressOf(clue);
    this.progress = this.begun;
  }

  private restore(kept: Progress | undefined) {
    if (kept && this.isUntouched) this.progress = { ...kept, place: { ...placeFieldsOf({}), ...kept.place } };
  }

  private change(change: Partial<Progress>) {
    this.progress = { ...this.progress, ...change };
  }

  changeLeader(change: Partial<LeaderFields>) {
    this.change({ leader: { ...this.leader, ...change } });
  }
  changePlace(change: Partial<PlaceFields>) {
    this.change({ place: { ...this.place, ...change } });
  }

  /** Goes on with a leader who is stored already. */
  takeLeader(known: ClueRecord) {
    const leader = leaderFieldsOf(known);
    this.change({ clue: { ...this.clue, ...leader, kp_id: known.kp_id }, leader });
  }
  takePlace(known: ClueRecord) {
    const place = placeFieldsOf(known);
    const { location, poi_id, org_name } = known;
    this.change({ clue: { ...this.clue, ...place, location, poi_id, org_name }, place });
  }

  async storeLeader() {
    const { leader } = this;
    const kp_id = await saveLeader(leader, this.clue.kp_id);
    this.change({ clue: { ...this.clue, ...leader, kp_id } });
  }
  async storePlace() {
    const { place } = this;
    const poi_id = await savePlace(place, this.clue);
    this.change({ clue: { ...this.clue, ...place, location: place.target_location, poi_id } });
  }

  /** It was sent: should the phone end the app now, it doesn't come back. */
  forget() {
    this.kept.keep(undefined);
  }

  /** Its pages are left. */
  end() {
    this.progress = this.begun;
  }
}

const openings = keyedStores(key => new Opening(key));

export interface OpeningParams {
  /** What is known of the community. */
  itemInfo?: ClueRecord | string;
  /** Names the opening to the steps after the first. */
  opening?: string;
}

/** The opening that a page belongs to, and its name. */
export function openingOf(
  page: Parameters<typeof openings.of>[0],
  { itemInfo, opening }: OpeningParams = {},
) {
  const clue = fromJson<ClueRecord>(itemInfo) ?? {};
  const key = opening ?? `${clue.kp_id ?? 'new'}/${clue.poi_id ?? 'new'}`;
  const store = openings.of(page, key);
  store.begin(clue);
  return { store, key };
}

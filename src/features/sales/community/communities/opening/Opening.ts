import { compareStructural, makeAutoObservable, reaction } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { fromJson } from '#/platform/functions';
import type { ClueRecord } from '../shared/records';
import { clueDraft, type FilledClue, filledWith, type Typed, typedOf } from './draft';
import { type LeaderFields, leaderFieldsOf, type PlaceFields, placeFieldsOf } from './records';
import { saveLeader, savePlace } from './saveClue';

/** A community that is being opened. Its steps share it, so that going back and forth stores and loses nothing twice. */
class Opening {
  private begun = filledWith({});
  private progress = this.begun;
  private readonly draft = clueDraft('opening');

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
    reaction(
      () => [this.clue.kp_id, this.clue.poi_id, typedOf(this.progress)],
      () => this.draft.keep(this.progress),
      { equals: compareStructural },
    );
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
  /** Whether something would be lost that isn't stored as a clue. */
  get hasInput() {
    return typedOf(this.progress) !== undefined;
  }

  /** Takes the clue that it goes on from, unless it has gone on already. */
  begin(clue: ClueRecord) {
    if (this.progress !== this.begun) return;
    this.begun = filledWith(clue);
    this.progress = this.begun;
    this.draft.offered(clue).then(this.restore);
  }

  private restore(typed: Typed | undefined) {
    if (typed && this.progress === this.begun) this.progress = filledWith(this.clue, typed);
  }

  private change(change: Partial<FilledClue>) {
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

  /** Its pages are left. */
  end() {
    this.progress = this.begun;
  }
}

const openings = keyedStores(() => new Opening());

export interface OpeningParams {
  /** What is stored of the community. */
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

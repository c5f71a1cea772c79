import { compareStructural, makeAutoObservable, reaction } from 'mobx';
import { Answer } from '#/shell/common/Answer';
import { loading } from '#/shell/common/loading';
import { Doubt } from '#/shell/common/sendOnce';
import { type ClueRecord, isReviewed } from '../shared/records';
import { clueDraft, type Draft, type Filled, filledWith, typedIn, typedOf } from './draft';
import { type LeaderFields, leaderFieldsOf, type PlaceFields, placeFieldsOf } from './records';
import { saveLeader, savePlace } from './saveClue';
import { storedNow } from './storedNow';

/** A clue with what is typed over it. What is stored of it once is changed from then on. */
export class FilledClue {
  private begun?: Filled;
  private progress = filledWith({});
  private readonly draft;
  /** Of its last sending: who has left its pages meanwhile finds it again. */
  private readonly doubt = new Doubt();
  /** Colleagues change it as well: its pages keep it fresh. */
  readonly stored = new Answer(() => this.catchUp());

  constructor(form: Parameters<typeof clueDraft>[0]) {
    this.draft = clueDraft(form);
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  /** What is stored. */
  get clue() {
    return this.progress.clue;
  }
  get leader() {
    return this.progress.leader;
  }
  get place() {
    return this.progress.place;
  }
  /** What isn't stored yet. */
  get typed() {
    return typedOf(this.progress);
  }
  /** Whether something would be lost with its pages. */
  get wouldBeLost() {
    return this.typed !== undefined && !this.doubt.isOpen;
  }
  /** Under review it stays as it is. */
  get isClosed() {
    return isReviewed(this.clue);
  }
  /** Why, on the button that would store it. */
  get closedText() {
    return Number(this.clue.status) === 1 ? '审核中' : '不可修改';
  }

  /** Takes the clue that it goes on from, unless it has begun already. */
  begin(clue: ClueRecord) {
    if (this.begun) return;
    this.startFrom(clue);
    this.draft.offered(clue).then(this.restore);
    // Only changes from here on: what was left behind stays on the phone until the user has answered.
    reaction(
      () => [this.clue.kp_id, this.clue.poi_id, this.typed],
      () => this.draft.keep(this.progress),
      { equals: compareStructural },
    );
    this.stored.refresh();
  }

  /** What is typed stays, over what the service has by now. */
  private async catchUp() {
    const { clue } = this;
    const now = await storedNow(clue);
    if (this.clue === clue) this.startFrom(now);
  }

  private startFrom(clue: ClueRecord, typed = this.typed) {
    this.begun = filledWith(clue);
    this.progress = filledWith(clue, isReviewed(clue) ? undefined : typed);
  }

  private async restore(draft: Draft | undefined) {
    if (!draft || this.typed) return;
    const clue = draft.stored ?? this.clue;
    const now = await loading.during(storedNow(clue).catch(() => clue));
    this.startFrom(now, typedIn(draft, now));
    this.draft.keep(this.progress);
  }

  private change(change: Partial<Filled>) {
    this.progress = { ...this.progress, ...change };
  }

  changeLeader(change: Partial<LeaderFields>) {
    this.change({ leader: { ...this.leader, ...change } });
  }
  changePlace(change: Partial<PlaceFields>) {
    this.change({ place: { ...this.place, ...change } });
  }

  /** Goes on with a leader who is stored already, and with what was typed for him before. */
  async takeLeader(known: ClueRecord) {
    const leader = leaderFieldsOf(known);
    const clue = { ...this.clue, ...leader, kp_id: known.kp_id };
    const draft = this.typed?.place ? undefined : await this.draft.offered(clue);
    this.change({ clue, leader });
    this.restore(draft);
  }
  takePlace(known: ClueRecord) {
    const place = placeFieldsOf(known);
    const { location, poi_id, org_name, status } = known;
    this.change({ clue: { ...this.clue, ...place, location, poi_id, org_name, status }, place });
  }
  /** Who goes back from a place under review chooses another one. */
  leavePlace() {
    if (this.isClosed) this.takePlace({});
  }

  async storeLeader() {
    const { leader } = this;
    const kp_id = await this.doubt.about(() => saveLeader(leader, this.clue.kp_id));
    this.change({ clue: { ...this.clue, ...leader, kp_id } });
  }
  async storePlace() {
    const { place } = this;
    const poi_id = await this.doubt.about(() => savePlace(place, this.clue));
    this.change({ clue: { ...this.clue, ...place, location: place.target_location, poi_id } });
  }

  /** Its pages are left. */
  end() {
    if (this.begun && !this.doubt.isOpen) this.progress = this.begun;
  }
}

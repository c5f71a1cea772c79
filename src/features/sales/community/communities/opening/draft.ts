import { type Changes, changesBetween, unchanged } from '#/shell/common/inputChanges';
import { keptForm } from '#/shell/sales/keptForm';
import { confirm } from '#/ui/common/popups/confirm';
import { type ClueRecord, isReviewed } from '../shared/records';
import { type LeaderFields, leaderFieldsOf, type PlaceFields, placeFieldsOf } from './records';

/** What is typed over a clue. */
export interface Typed {
  leader?: Partial<LeaderFields>;
  place?: Partial<PlaceFields>;
}

export interface Filled {
  /** What is stored. */
  clue: ClueRecord;
  leader: LeaderFields;
  place: PlaceFields;
}

export const filledWith = (clue: ClueRecord, typed?: Typed): Filled => ({
  clue,
  leader: { ...leaderFieldsOf(clue), ...typed?.leader },
  place: { ...placeFieldsOf(clue), ...typed?.place },
});

/** What is left of it on the phone. */
export interface Draft {
  /** What a new clue has become since: what was typed is kept there. */
  stored?: ClueRecord;
  leader?: Changes<LeaderFields>;
  place?: Changes<PlaceFields>;
}

/** Nothing when all is stored. */
function draftOf({ clue, leader, place }: Filled): Draft | undefined {
  const draft = {
    leader: changesBetween(leaderFieldsOf(clue), leader),
    place: changesBetween(placeFieldsOf(clue), place),
  };
  return draft.leader || draft.place ? draft : undefined;
}

/** What still begins as it did: colleagues may have changed the rest. */
export const typedIn = (draft: Draft, clue: ClueRecord): Typed => ({
  leader: unchanged(draft.leader, leaderFieldsOf(clue)),
  place: unchanged(draft.place, placeFieldsOf(clue)),
});

/** Nothing when all is stored. */
export function typedOf(filled: Filled): Typed | undefined {
  const draft = draftOf(filled);
  return draft && typedIn(draft, filled.clue);
}

/** Keeps on the phone what is typed over a clue. */
export function clueDraft(form: 'opening' | 'clue') {
  const nameOf = ({ kp_id = 'new', poi_id = 'new' }: ClueRecord) => `${form} ${kp_id}/${poi_id}`;
  const read = (name: string) => keptForm<Draft>(name).read();
  const forget = (name: string) => keptForm(name).keep(undefined);
  const ofNew = nameOf({});
  /** Where it was kept at first, and where it is now. */
  let first: string | undefined;
  let last: string | undefined;

  /** A new leader whose answer got lost is found among the stored ones: what was typed with him is his. */
  async function typedWith({ phone }: ClueRecord) {
    const draft = phone ? await read(ofNew) : undefined;
    return draft?.leader?.phone?.to === phone ? draft : undefined;
  }

  return {
    /** What was left behind, if the user wants to go on with it. */
    async offered(clue: ClueRecord): Promise<Draft | undefined> {
      let name = nameOf(clue);
      first ??= name;
      last ??= name;
      let draft = await read(name);
      const stored = draft?.stored;
      if (stored) {
        name = nameOf(stored);
        draft = await read(name);
      } else if (!draft) {
        name = ofNew;
        draft = await typedWith(clue);
      }
      if (!draft) return undefined;
      // Whoever only closes the question loses nothing.
      const goesOn =
        !isReviewed(clue) &&
        !(await confirm('上次填写的内容还没有保存，是否继续填写？', { yes: '重新填写', no: '继续填写' }));
      if (!goesOn) {
        forget(name);
        return undefined;
      }
      last = name;
      return { ...draft, stored };
    },
    keep(filled: Filled) {
      const name = nameOf(filled.clue);
      const draft = draftOf(filled);
      if (last && last !== name) forget(last);
      last = name;
      keptForm<Draft>(name).keep(draft);
      // Who begins a new one again goes on with what this one has become.
      if (first === ofNew && name !== ofNew) keptForm<Draft>(ofNew).keep(draft && { stored: filled.clue });
    },
  };
}

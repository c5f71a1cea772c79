import { compareStructural } from 'mobx';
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

/** The fields that differ, if any do. */
function changed<Fields extends object>(fields: Fields, stored: Fields) {
  const differs = ([name, value]: [string, unknown]) =>
    !compareStructural(value, stored[name as keyof Fields]);
  const different = Object.entries(fields).filter(differs);
  return different.length > 0 ? (Object.fromEntries(different) as Partial<Fields>) : undefined;
}

/** Nothing when all is stored. */
export function typedOf({ clue, leader, place }: Filled): Typed | undefined {
  const typed = {
    leader: changed(leader, leaderFieldsOf(clue)),
    place: changed(place, placeFieldsOf(clue)),
  };
  return typed.leader || typed.place ? typed : undefined;
}

/** Keeps on the phone what is typed over a clue: never the clue, which others change as well. */
export function clueDraft(form: 'opening' | 'clue') {
  const nameOf = ({ kp_id = 'new', poi_id = 'new' }: ClueRecord) => `${form} ${kp_id}/${poi_id}`;
  let name: string | undefined;
  const forget = () => name && keptForm(name).keep(undefined);
  return {
    /** What was left behind when the phone ended the app, if the user wants to go on with it. */
    async offered(clue: ClueRecord) {
      name = nameOf(clue);
      const typed = await keptForm<Typed>(name).read();
      if (!typed) return undefined;
      // Whoever only closes the question loses nothing.
      const goesOn =
        !isReviewed(clue) &&
        !(await confirm('上次填写的内容还没有保存，是否继续填写？', { yes: '重新填写', no: '继续填写' }));
      if (!goesOn) forget();
      return goesOn ? typed : undefined;
    },
    keep(filled: Filled) {
      const newName = nameOf(filled.clue);
      if (newName !== name) forget();
      name = newName;
      keptForm<Typed>(name).keep(typedOf(filled));
    },
  };
}

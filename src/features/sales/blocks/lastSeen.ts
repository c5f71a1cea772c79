import { userWork } from '#/shell/sales/userWork';

/** What a page showed last for each choice, to look at when it opens again until the new answer is here. */
export function lastSeen<Value, Choice = undefined>() {
  const seen = userWork.heldForUser(() => new Map<string, Value>());
  const keyOf = (choice?: Choice) => JSON.stringify(choice) ?? '';
  return {
    of: (choice?: Choice) => seen.get().get(keyOf(choice)),
    keep(value: Value, choice?: Choice) {
      seen.get().set(keyOf(choice), value);
      return value;
    },
  };
}

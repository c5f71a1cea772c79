import { isInput, textOf, type ViewNode } from './views';

/** The native half of a text field: it keeps its own text, and counts its changes. */
interface Field {
  text: string;
  from: number;
  to: number;
  count: number;
  /** The letters that a Chinese word is being composed of. */
  composed?: { from: number; to: number };
  /** What the app drew last. */
  drawn: string;
  hasSelectedAll?: boolean;
}

interface Settings {
  isAndroid: boolean;
  send: (view: ViewNode, name: string, event?: object) => void;
}

const DELETE = '⌫';

/** Where the phone leaves a cursor when the app exchanges the text around it. */
function movedCursor({ text, from }: Field, next: string, isKept: boolean) {
  if (isKept) {
    // Android looks at how far in the text it was.
    if (from === 0 || from === text.length || next === '') return from === 0 ? 0 : next.length;
    return Math.floor((from * next.length) / text.length);
  }
  return Math.max(0, next.length - (text.length - from));
}

export function createFields({ isAndroid, send }: Settings) {
  const fields = new Map<number, Field>();
  let focused: number | undefined;

  function fieldOf(view: ViewNode): Field {
    const known = fields.get(view.tag);
    if (known) return known;
    const text = textOf(view);
    const field = { text, from: text.length, to: text.length, count: 0, drawn: text };
    fields.set(view.tag, field);
    return field;
  }

  /** What the app hands back for an older text is dropped. What differs ends the composing of a word. */
  function setText(field: Field, text: string, count: number, isCommand: boolean) {
    const isNewest = isAndroid ? count >= field.count : count === field.count;
    if (!isNewest || text === field.text) return isNewest;
    const cursor = movedCursor(field, text, isAndroid && isCommand);
    Object.assign(field, { text, from: cursor, to: cursor, composed: undefined });
    return true;
  }

  /** Puts letters in the place of a part of the text, and gives the events that tell the app. */
  function edit(field: Field, from: number, to: number, letters: string) {
    const text = field.text.slice(0, from) + letters + field.text.slice(to);
    const isSame = text === field.text;
    const cursor = from + letters.length;
    Object.assign(field, { text, from: cursor, to: cursor });
    const selection = { start: cursor, end: cursor };
    const events: [string, object][] = [['topSelectionChange', { selection }]];
    // Android doesn't tell of a text that has become the same.
    if (isSame && isAndroid) return events;
    field.count += isAndroid ? 2 : 1;
    return [['topChange', { text, eventCount: field.count, selection }] as [string, object], ...events];
  }

  function press(field: Field, key: string) {
    const { from, to } = field;
    field.composed = undefined;
    if (key !== DELETE) return edit(field, from, to, key);
    return edit(field, from === to ? Math.max(0, from - 1) : from, to, '');
  }

  const tell = (view: ViewNode, events: [string, object][]) => {
    for (const [name, event] of events) send(view, name, event);
  };

  return {
    textOf: (view: ViewNode) => fieldOf(view).text,
    cursorIn: () => focused,

    /** The app has drawn: a text that it hasn't drawn before goes to the field. */
    drawn(view: ViewNode) {
      if (!isInput(view)) return;
      const field = fieldOf(view);
      const text = textOf(view);
      if (field.drawn !== text) setText(field, text, view.props.mostRecentEventCount ?? 0, false);
      field.drawn = text;
    },

    /** Android selects all once, when a field that has the cursor gets another size. */
    resized(view: ViewNode) {
      if (!isAndroid || !view.props.selectTextOnFocus || view.tag !== focused) return;
      const field = fieldOf(view);
      if (!field.hasSelectedAll)
        Object.assign(field, { from: 0, to: field.text.length, hasSelectedAll: true });
    },

    command(view: ViewNode, name: string, args: unknown[]) {
      if (name === 'focus' && focused !== view.tag) this.focus(view);
      if (name === 'blur' && focused === view.tag) this.blur(view);
      if (name !== 'setTextAndSelection') return;
      const [count, text, from, to] = args as [number, string | null, number, number];
      const field = fieldOf(view);
      if (!setText(field, text ?? field.text, count, true) || from < 0) return;
      field.from = Math.min(from, field.text.length);
      field.to = Math.min(to, field.text.length);
      const selection = { start: field.from, end: field.to };
      if (isAndroid) send(view, 'topSelectionChange', { selection });
    },

    /** Somebody touches the field. The cursor comes behind the text, or where his finger is. */
    focus(view: ViewNode, at = fieldOf(view).text.length) {
      focused = view.tag;
      Object.assign(fieldOf(view), { from: at, to: at });
      send(view, 'topFocus');
      send(view, 'topSelectionChange', { selection: { start: at, end: at } });
    },
    blur(view: ViewNode) {
      focused = undefined;
      fieldOf(view).composed = undefined;
      send(view, 'topBlur');
    },

    press: (view: ViewNode, key: string) => tell(view, press(fieldOf(view), key)),
    /** All keys are pressed before a busy app hears of the first. */
    pressAhead(view: ViewNode, keys: string[]) {
      const events = keys.flatMap(key => press(fieldOf(view), key));
      tell(view, events);
    },
    /** A letter of a Chinese word that isn't there yet. */
    compose(view: ViewNode, letter: string) {
      const field = fieldOf(view);
      const from = field.composed?.from ?? field.from;
      const events = edit(field, field.from, field.to, letter);
      field.composed = { from, to: field.from };
      tell(view, events);
    },
    /** The word takes the place of the letters that are still being composed. */
    choose(view: ViewNode, word: string) {
      const field = fieldOf(view);
      const { from, to } = field.composed ?? field;
      field.composed = undefined;
      tell(view, edit(field, from, to, word));
    },
    /** The whole text becomes another one, as when somebody pastes it. */
    fill: (view: ViewNode, text: string) => {
      const field = fieldOf(view);
      tell(view, edit(field, 0, field.text.length, text));
    },
  };
}

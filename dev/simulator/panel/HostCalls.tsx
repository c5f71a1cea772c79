/*
 * Lists the host calls recorded in the phone's state, narrowed by the chosen kind.
 */
import { useState } from 'react';
import { EntryList } from './EntryList';
import { usePhone } from './simulator';

/** What to show, and how the names of such calls begin. */
const kinds: Record<string, string> = {
  'all calls': '',
  'native log': 'log',
  analytics: 'analytics',
  dialogs: 'dialogs.',
  'spoken texts': 'speak',
  vibrations: 'vibrate',
};

/**
 * Strings are shown as they are, without the quotes that JSON would add.
 */
const textOf = (arg: unknown) => (typeof arg === 'string' ? arg : JSON.stringify(arg));

/** What the app has asked of the host. */
export function HostCalls() {
  const calls = usePhone(state => state.calls);
  const [kind, setKind] = useState('all calls');
  // Kinds match by prefix: 'analytics' finds both analyticsPage and analyticsClick, and the empty
  // prefix finds all. Entries are numbered after filtering, so numbers change with the kind.
  const entries = calls
    .filter(({ name }) => name.startsWith(kinds[kind]))
    .map(({ name, args }) => ({ title: name, brief: textOf(args[0]), detail: args.map(textOf).join('\n') }));
  return (
    <>
      <select aria-label="Kind of call" value={kind} onChange={event => setKind(event.target.value)}>
        {Object.keys(kinds).map(name => (
          <option key={name}>{name}</option>
        ))}
      </select>
      <EntryList entries={entries} />
    </>
  );
}

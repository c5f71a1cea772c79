import { useState } from 'react';
import { newestFirst } from './newestFirst';
import { usePhone } from './simulator';

const kinds: Record<string, string> = {
  all: '',
  spoken: 'speak',
  vibrations: 'vibrate',
  analytics: 'analytics',
  'native log': 'log',
  dialogs: 'dialogs.',
};

/** What the app has asked of the host, newest first. */
export function HostCalls() {
  const calls = usePhone(state => state.calls);
  const [kind, setKind] = useState('all');
  const shown = newestFirst(calls).filter(({ item }) => item.name.startsWith(kinds[kind]));
  return (
    <>
      <select aria-label="Kind" value={kind} onChange={event => setKind(event.target.value)}>
        {Object.keys(kinds).map(name => (
          <option key={name}>{name}</option>
        ))}
      </select>
      <ol>
        {shown.map(({ item, number }) => (
          <li key={number} value={number}>
            <b>{item.name}</b> {item.args.map(arg => JSON.stringify(arg)).join(', ')}
          </li>
        ))}
      </ol>
    </>
  );
}

/*
 * Shows one of three logs at a time, beside the phone. The keys of one table serve both as button
 * captions and as the chosen state, and the looked-up component is mounted in place of the
 * previous one.
 */
import { useState } from 'react';
import { GatewayLog } from './GatewayLog';
import { HostCalls } from './HostCalls';
import { StorageTable } from './StorageTable';

const logs = { 'Host calls': HostCalls, 'Gateway requests': GatewayLog, Storage: StorageTable };

export function Logs() {
  const [shown, setShown] = useState<keyof typeof logs>('Host calls');
  const Log = logs[shown];
  return (
    <aside>
      <nav>
        {(Object.keys(logs) as (typeof shown)[]).map(name => (
          <button key={name} type="button" aria-pressed={name === shown} onClick={() => setShown(name)}>
            {name}
          </button>
        ))}
      </nav>
      <Log />
    </aside>
  );
}

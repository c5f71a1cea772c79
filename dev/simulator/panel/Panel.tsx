/*
 * Holds the address that the phone runs with and the simulator found inside its frame. Starting
 * changes the address, which is also the frame's key, so React replaces the frame and the phone
 * loads anew. Its load event then leads to `connect`, which hands the new simulator to the
 * controls through the context.
 */
import { useState } from 'react';
import { Actions } from './Actions';
import { Logs } from './Logs';
import { PhoneOptions } from './PhoneOptions';
import { StartForm } from './StartForm';
import { type Simulator, SimulatorContext } from './simulator';

const FIRST_START = '?module=DRIVER';

/** The phone in a frame and beside it all that can be done with it. */
export function Panel() {
  const [address, setAddress] = useState(location.search || FIRST_START);
  const [simulator, setSimulator] = useState<Simulator | null>(null);
  const [landscape, setLandscape] = useState(false);

  function start(query: URLSearchParams) {
    // Keeps the panel's own address in step, so that reloading the panel starts the same phone,
    // without adding a history entry.
    history.replaceState(null, '', `?${query}`);
    setAddress(`?${query}`);
  }
  function connect(frame: HTMLIFrameElement) {
    // Without a simulator in the loaded page the controls are not drawn.
    const phone = frame.contentWindow?.hostSimulator ?? null;
    setSimulator(phone);
    if (!phone) return;
    window.hostSimulator = phone;
    phone.watch(() => setLandscape(phone.state().landscape));
  }

  return (
    <>
      <iframe
        key={address}
        className={landscape ? 'phone landscape' : 'phone'}
        title="Phone"
        src={`app.html${address}`}
        onLoad={event => connect(event.currentTarget)}
      />
      {simulator && (
        <SimulatorContext value={simulator}>
          <main>
            <StartForm key={address} query={new URLSearchParams(address)} onStart={start} />
            <Actions />
            <PhoneOptions />
          </main>
          <Logs />
        </SimulatorContext>
      )}
    </>
  );
}

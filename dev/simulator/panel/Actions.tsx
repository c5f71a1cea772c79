/*
 * Draws the panel's controls for acting on the phone from outside. Buttons and text fields call
 * the simulator directly, while the form at the end emits a chosen host event with a payload that
 * can be edited first.
 */
import { useState } from 'react';
import { Messages } from './Messages';
import { useSimulator } from './simulator';
import { TextAction } from './TextAction';

/** The host's events with a payload to start from. */
const events = {
  CRM_BIRDGE_EVENT: { name: 'RN_RELOAD_INFO' },
  HOME_TAB_EVENT: { name: 'main' },
  CHANGE_THEME: 'dark',
  TelState: { param: { telState: 1 } },
};
/**
 * Derived from the keys of `events`, so an event added there also appears in the select and is
 * accepted as a name.
 */
type EventName = keyof typeof events;

export function Actions() {
  const simulator = useSimulator();
  return (
    <section>
      <h2>Actions</h2>
      <div className="buttons">
        <button type="button" onClick={simulator.back}>
          Back
        </button>
        <button type="button" onClick={() => simulator.background(3)}>
          Background for 3 s
        </button>
        <button type="button" onClick={simulator.screenshot}>
          Screenshot
        </button>
        <button type="button" onClick={() => simulator.showTab('功能')}>
          Driver's home
        </button>
      </div>
      <TextAction label="Scan a code" button="Scan" run={simulator.scan} />
      <TextAction label="Speak" button="Say" run={simulator.say} />
      <Messages />
      <EventForm />
    </section>
  );
}

function EventForm() {
  const simulator = useSimulator();
  const [name, setName] = useState<EventName>('CRM_BIRDGE_EVENT');
  // The payload is kept as JSON text, not as a value: the theme shows as "dark" with its quotes,
  // and without them it wouldn't parse.
  const [payload, setPayload] = useState(JSON.stringify(events[name]));
  const [failure, setFailure] = useState('');
  function send() {
    try {
      // Typing null sends the event without a payload, since `??` turns it into undefined. An
      // empty field is no valid JSON and ends in the catch below.
      simulator.emit(name, JSON.parse(payload) ?? undefined);
      setFailure('');
    } catch {
      setFailure('The payload is not valid JSON');
    }
  }
  return (
    <>
      <label>
        Host event
        <select
          value={name}
          onChange={event => {
            const chosen = event.target.value as EventName;
            setName(chosen);
            // Choosing an event replaces the payload, edits included. It looks up `chosen` because
            // `name` still holds the previous event until the next render.
            setPayload(JSON.stringify(events[chosen]));
          }}
        >
          {Object.keys(events).map(key => (
            <option key={key}>{key}</option>
          ))}
        </select>
      </label>
      <div className="line">
        <label>
          Its payload
          <input value={payload} onChange={event => setPayload(event.target.value)} />
        </label>
        <button type="button" onClick={send}>
          Send
        </button>
        {failure && <p role="alert">{failure}</p>}
      </div>
    </>
  );
}

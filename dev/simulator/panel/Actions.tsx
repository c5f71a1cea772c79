import { useState } from 'react';
import { chatCards, pushMessages } from '#dev/samples/messages';
import { useSimulator } from './simulator';

/** The host's events with a payload to start from. */
const events = {
  CRM_BIRDGE_EVENT: { name: 'RN_RELOAD_INFO' },
  HOME_TAB_EVENT: { name: 'main' },
  CHANGE_THEME: 'dark',
  TelState: { param: { telState: 1 } },
  NATIVE_CONTAINER_APPEAR: null,
};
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
      </div>
      <TextAction label="Scan a code" button="Scan" run={simulator.scan} />
      <TextAction label="Speak" button="Say" run={simulator.say} />
      <TextAction label="Chat message" button="Send" run={simulator.receiveChat} />
      <div className="buttons">
        {Object.entries(chatCards).map(([name, card]) => (
          <button key={name} type="button" onClick={() => simulator.pressCard(card)}>
            {name}
          </button>
        ))}
      </div>
      <PushForm />
      <EventForm />
    </section>
  );
}

const deliveries = { arrive: 'Arrives', open: 'Is opened', launch: 'Starts the app next time' } as const;

function PushForm() {
  const simulator = useSimulator();
  const [about, setAbout] = useState(Object.keys(pushMessages)[0] as keyof typeof pushMessages);
  return (
    <>
      <label>
        Push message
        <select value={about} onChange={event => setAbout(event.target.value as typeof about)}>
          {Object.keys(pushMessages).map(name => (
            <option key={name}>{name}</option>
          ))}
        </select>
      </label>
      <div className="buttons">
        {Object.entries(deliveries).map(([how, name]) => (
          <button
            key={how}
            type="button"
            onClick={() => simulator.push(pushMessages[about], how as keyof typeof deliveries)}
          >
            {name}
          </button>
        ))}
      </div>
    </>
  );
}

function TextAction(props: { label: string; button: string; run: (text: string) => unknown }) {
  const { label, button, run } = props;
  const [missed, setMissed] = useState(false);
  function submit(event: React.SubmitEvent<HTMLFormElement>) {
    event.preventDefault();
    setMissed(run(`${new FormData(event.currentTarget).get('text')}`) === false);
  }
  return (
    <form className="line" onSubmit={submit}>
      <label>
        {label}
        <input name="text" required />
      </label>
      <button type="submit">{button}</button>
      {missed && <p role="alert">Nothing on the phone scans now</p>}
    </form>
  );
}

function EventForm() {
  const simulator = useSimulator();
  const [name, setName] = useState<EventName>('CRM_BIRDGE_EVENT');
  const [payload, setPayload] = useState(JSON.stringify(events[name]));
  const [failure, setFailure] = useState('');
  function send() {
    try {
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

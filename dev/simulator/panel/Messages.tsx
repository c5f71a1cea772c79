/*
 * Sends simulated chat messages, card presses and push messages to the running phone. Each sender
 * returns whether an app took the message, and `tell` turns a refusal into an alert. The alert
 * needs no timer: it goes once the phone's list of open screens is a different one.
 */
import { useState } from 'react';
import { chatCards, pushMessages } from '#dev/samples/messages';
import { usePhone, useSimulator } from './simulator';
import { TextAction } from './TextAction';

/**
 * The keys go to `simulator.push` as the manner of delivery; the values are only captions.
 */
const deliveries = { arrive: 'Arrives', open: 'Is opened', launch: 'Starts the app next time' } as const;

/** What merchants and services send to salespeople. */
export function Messages() {
  const simulator = useSimulator();
  const [about, setAbout] = useState(Object.keys(pushMessages)[0] as keyof typeof pushMessages);
  const containers = usePhone(state => state.containers);
  /** What was open when no app took a message. */
  const [missedBy, setMissedBy] = useState<typeof containers>();
  // The refusal is remembered as the list object itself and later compared by identity with the
  // current one. A taken message stores undefined, which equals no list, so an earlier alert
  // disappears.
  const tell = (taken: boolean) => setMissedBy(taken ? undefined : simulator.state().containers);
  return (
    <>
      <TextAction label="Chat message" button="Send" run={text => tell(simulator.receiveChat(text))} />
      <div className="buttons">
        {Object.entries(chatCards).map(([name, card]) => (
          <button key={name} type="button" onClick={() => tell(simulator.pressCard(card))}>
            {name}
          </button>
        ))}
      </div>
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
            onClick={() => tell(simulator.push(pushMessages[about], how as keyof typeof deliveries))}
          >
            {name}
          </button>
        ))}
      </div>
      {missedBy === containers && <p role="alert">Only the sales apps take messages: start V-IRE first</p>}
    </>
  );
}

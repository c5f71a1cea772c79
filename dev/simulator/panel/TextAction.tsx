import { useState } from 'react';

/** A field with a button. `run` can tell with false that nothing took the text. */
export function TextAction(props: { label: string; button: string; run: (text: string) => unknown }) {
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

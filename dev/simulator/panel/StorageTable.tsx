/*
 * Lists the stored entries for editing and removal, where storing null stands for removing. Each
 * text field is uncontrolled but keyed by its value, so a value changed from elsewhere mounts a
 * new field that shows it.
 */
import { usePhone, useSimulator } from './simulator';

/** The phone's key-value storage; entries are stored when their field is left. */
export function StorageTable() {
  const { store } = useSimulator();
  const storage = usePhone(state => state.storage);
  // Works through the keys as last drawn.
  const clear = () => {
    for (const key of Object.keys(storage)) store(key, null);
  };
  return (
    <>
      <button type="button" onClick={clear}>
        Clear all
      </button>
      {Object.entries(storage).map(([key, value]) => (
        <div key={key} className="entry">
          <label>
            <b>{key}</b>
            <textarea key={value} defaultValue={value} onBlur={event => store(key, event.target.value)} />
          </label>
          <button type="button" onClick={() => store(key, null)}>
            Remove
          </button>
        </div>
      ))}
    </>
  );
}

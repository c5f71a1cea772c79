/*
 * Collects module, page, parameters, system and user, and either restarts the phone with them or
 * opens a page over what is running. Module and user are controlled because choosing one can
 * affect the other; the remaining fields are read from the form when needed. A restart goes
 * through `onStart` as a query, whereas opening on top calls the simulator directly.
 */
import { useState } from 'react';
import { drivers } from '#dev/samples/people';
import { salespeople } from '#dev/samples/salespeople';
import { usePhone, useSimulator } from './simulator';

/** Somebody who works in a sales module, by his position: anybody else is led to his own one. */
const workers: Record<string, string> = {
  'V-IRE': '7101',
  'C-CRM-SALER': '7105',
  'C-CRM-MANAGER': '7106',
  DISTRICT: '7104',
};

interface Props {
  /** The address that the phone was started with. */
  query: URLSearchParams;
  /**
   * Receives the complete new address; fields that it lacks are not carried over from the old one.
   */
  onStart: (query: URLSearchParams) => void;
}

/**
 * The state takes its first values from `query` and does not follow later changes, so the parent
 * gives the form a new key for each address. Page and parameters are keyed by module for the same
 * reason: a change of module mounts them again with fresh defaults.
 */
export function StartForm({ query, onStart }: Props) {
  const simulator = useSimulator();
  const modules = usePhone(state => state.modules);
  const [module, setModule] = useState(query.get('module') ?? 'DRIVER');
  const [user, setUser] = useState(query.get('user') ?? '');
  const [failure, setFailure] = useState('');
  /** Pages and parameters belong to their module. */
  const given = (field: string) => (module === query.get('module') ? (query.get(field) ?? '') : '');

  function submit(event: React.SubmitEvent<HTMLFormElement>) {
    event.preventDefault();
    // Two buttons submit this form. The Enter key counts as the first one, Start.
    const { submitter } = event.nativeEvent;
    const form = new FormData(event.currentTarget);
    // Empty fields stay out of the address. With DRIVER, Android and nothing else filled in, the
    // query becomes `module=DRIVER&os=android`.
    const filled = [...form].filter(([, value]) => value !== '') as [string, string][];
    const start = new URLSearchParams(filled);
    try {
      // Parsed before either button takes effect, so a typing error leaves the running phone
      // alone. A restart passes on the text itself; only opening on top uses the parsed value.
      const params = JSON.parse(start.get('params') ?? '{}');
      setFailure('');
      if (submitter?.id === 'over') simulator.openPage(module, start.get('page') ?? '', params);
      else onStart(start);
    } catch {
      setFailure('The parameters are not valid JSON');
    }
  }

  function chooseModule({ currentTarget: { value } }: React.ChangeEvent<HTMLSelectElement>) {
    // The user follows the module: V-IRE selects 7101, while a module without an entry in
    // `workers`, such as DRIVER, goes back to "as signed in".
    setModule(value);
    setUser(workers[value] ?? '');
  }

  /** Whoever is chosen begins his day in his own app. */
  function chooseUser({ currentTarget: { form, value } }: React.ChangeEvent<HTMLSelectElement>) {
    setUser(value);
    // These two choices name no person whose app could be started, so they only wait for the form
    // to be submitted.
    if (!value || value === 'none') return;
    // Select values are text, hence the conversion of the number before comparing.
    const isDriver = drivers.some(({ userNo }) => String(userNo) === value);
    // The system field is uncontrolled, so its current choice has to be read from the form.
    const os = String(new FormData(form ?? undefined).get('os'));
    // Page and parameters are left out on purpose: they may belong to another module.
    onStart(new URLSearchParams({ module: isDriver ? 'DRIVER' : 'V-IRE', os, user: value }));
  }

  return (
    <form onSubmit={submit}>
      <h2>Start</h2>
      <label>
        Module
        <select name="module" value={module} onChange={chooseModule}>
          {[...new Set([module, ...Object.keys(modules)])].map(name => (
            <option key={name}>{name}</option>
          ))}
        </select>
      </label>
      <label>
        Page
        <input
          key={module}
          name="page"
          list="pages"
          placeholder="as on a phone"
          defaultValue={given('page')}
        />
        <datalist id="pages">
          {modules[module]?.map(page => (
            <option key={page} value={page} />
          ))}
        </datalist>
      </label>
      <label>
        Parameters
        <input key={module} name="params" placeholder='{"tab": "return"}' defaultValue={given('params')} />
      </label>
      <label>
        System
        <select name="os" defaultValue={query.get('os') ?? 'android'}>
          <option value="android">Android</option>
          <option value="ios">iOS</option>
        </select>
      </label>
      <label>
        User
        <select name="user" value={user} onChange={chooseUser}>
          <option value="">as signed in</option>
          {drivers.map(({ userNo, userName }) => (
            <option key={userNo} value={userNo}>
              {userName} {userNo}
            </option>
          ))}
          {salespeople.flatMap(({ sales_name, positions }) =>
            positions.map(({ position_id, role_name }) => (
              <option key={position_id} value={position_id}>
                {sales_name} {role_name}
              </option>
            )),
          )}
          <option value="none">nobody</option>
        </select>
      </label>
      {failure && <p role="alert">{failure}</p>}
      <div className="buttons">
        <button type="submit">Start</button>
        <button type="submit" id="over">
          Open on top
        </button>
        <a href={`app.html?${query}`} target="_blank" rel="noreferrer">
          Phone alone
        </a>
      </div>
    </form>
  );
}

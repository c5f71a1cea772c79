import { useState } from 'react';
import { drivers } from '#dev/samples/people';
import { salespeople } from '#dev/samples/salespeople';
import { usePhone, useSimulator } from './simulator';

export const DRIVERS_HOME = 'module=DRIVER&page=ViewMainFunction';

interface Props {
  /** The address that the phone was started with. */
  query: URLSearchParams;
  onStart: (query: URLSearchParams) => void;
}

export function StartForm({ query, onStart }: Props) {
  const simulator = useSimulator();
  const modules = usePhone(state => state.modules);
  const [module, setModule] = useState(query.get('module') ?? 'DRIVER');
  const [failure, setFailure] = useState('');

  function submit(event: React.SubmitEvent<HTMLFormElement>) {
    event.preventDefault();
    const { submitter } = event.nativeEvent;
    const form = new FormData(event.currentTarget);
    const filled = [...form].filter(([, value]) => value !== '') as [string, string][];
    const start = new URLSearchParams(filled);
    try {
      const params = JSON.parse(start.get('params') ?? '{}');
      setFailure('');
      if (submitter?.id === 'over') simulator.openPage(module, start.get('page') ?? '', params);
      else onStart(start);
    } catch {
      setFailure('The parameters are not valid JSON');
    }
  }

  /** Whoever is chosen begins his day in his own app. */
  function chooseUser({ currentTarget: { form, value } }: React.ChangeEvent<HTMLSelectElement>) {
    if (!value || value === 'none') return;
    const isDriver = drivers.some(({ userNo }) => String(userNo) === value);
    const start = new URLSearchParams(isDriver ? DRIVERS_HOME : 'module=V-IRE');
    start.set('os', String(new FormData(form ?? undefined).get('os')));
    start.set('user', value);
    onStart(start);
  }

  return (
    <form onSubmit={submit}>
      <h2>Start</h2>
      <label>
        Module
        <select name="module" value={module} onChange={event => setModule(event.target.value)}>
          {[...new Set([module, ...Object.keys(modules)])].map(name => (
            <option key={name}>{name}</option>
          ))}
        </select>
      </label>
      <label>
        Page
        <input name="page" list="pages" defaultValue={query.get('page') ?? ''} />
        <datalist id="pages">
          {modules[module]?.map(page => (
            <option key={page} value={page} />
          ))}
        </datalist>
      </label>
      <label>
        Parameters
        <input name="params" placeholder='{"tab": "return"}' defaultValue={query.get('params') ?? ''} />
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
        <select name="user" defaultValue={query.get('user') ?? ''} onChange={chooseUser}>
          <option value="">as signed in</option>
          {drivers.map(({ userNo, userName }) => (
            <option key={userNo} value={userNo}>
              {userName} {userNo}
            </option>
          ))}
          {salespeople.map(({ sales_id, sales_name, positions }) => (
            <option key={sales_id} value={sales_id}>
              {sales_name} {positions[0].role_name}
            </option>
          ))}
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

/*
 * Opens a module by hand while no screen is open. The form's action reads the fields, parses the
 * parameters and hands all three to `openPage`; once a container is in the state, `Phone` no
 * longer draws this form.
 */
import { useState } from 'react';
import { openPage } from '../openPage';
import { usePhone } from './usePhone';

/** The host's first screen: starts any module of the app with a page and parameters. */
export function Launcher() {
  const modules = usePhone(state => state.modules);
  const [failure, setFailure] = useState('');
  function open(form: FormData) {
    try {
      // An empty field would not parse, so it counts as an empty object. An empty page name is
      // passed on as it is.
      const params = JSON.parse(`${form.get('params')}` || '{}');
      openPage(`${form.get('module')}`, `${form.get('page')}`, params);
    } catch {
      setFailure('参数不是有效的 JSON');
    }
  }
  return (
    <form className="phone-screen phone-launcher" action={open}>
      <h1>打开应用</h1>
      <label>
        模块
        <select name="module">
          {Object.keys(modules).map(key => (
            <option key={key}>{key}</option>
          ))}
        </select>
      </label>
      <label>
        页面
        <input name="page" placeholder="ViewPickUpList" autoCapitalize="off" />
      </label>
      <label>
        参数
        <textarea name="params" rows={3} placeholder='{"tab": "return"}' />
      </label>
      {failure && <p role="alert">{failure}</p>}
      <button type="submit">打开</button>
    </form>
  );
}

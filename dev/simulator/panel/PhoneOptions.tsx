/*
 * Draws the controls for the phone's options from two tables, with separate fields for the places
 * and the delay. Values are read from the phone's state and written back through the simulator, so
 * the form keeps no copy of its own.
 */
import { places } from '#dev/samples/places';
import type { Options } from '../phoneState';
import { usePhone, useSimulator } from './simulator';

/**
 * The keys are strings because the options hold '0', '1' and '2' as text, just as a select
 * delivers them.
 */
const permissions = { '0': 'not asked yet', '1': 'granted', '2': 'denied' };

/**
 * Each key is itself stored as `positionFailure`, so it is the text that the app meets; the values
 * are only captions.
 */
const failures = {
  '': 'works',
  '位置未知，持续定位中': 'finds nothing',
  因为网络原因导致系统定位失败: 'fails: no network',
  未知异常: 'fails: unknown reason',
};

/**
 * Option name, caption, and captions by value. The cast at `set` switches off type checking there,
 * so the keys of a row must be values that its option allows.
 */
const choices: [keyof Options, string, Record<string, string>][] = [
  ['positionFailure', 'Positioning', failures],
  ['location', 'Location access', permissions],
  ['camera', 'Camera access', permissions],
  ['network', 'Network', { '4g': '4G', '3g': '3G (slow)', wifi: 'Wi-Fi', none: 'offline' }],
];

/**
 * These rows must name boolean options, because the checkbox stores true or false.
 */
const switches: [keyof Options, string][] = [
  ['voice', 'Speaks aloud'],
  ['rooted', 'Is rooted'],
  ['sharingFails', 'Sharing fails'],
];

/**
 * Both place lists are read by position, so their entries must stay in the order of `places`. The
 * second has one entry in front: index 0 looks up `places[-1]`, finds nothing and stores null,
 * while index 1 stores `places[0]`. An emptied delay field yields NaN, which becomes 0.
 */
export function PhoneOptions() {
  const { set, setPosition } = useSimulator();
  const options = usePhone(state => state.options);
  return (
    <section>
      <h2>Phone</h2>
      <label>
        Place
        <select
          value={options.position.name}
          onChange={event => setPosition(places[event.target.selectedIndex])}
        >
          {places.map(({ name, city }) => (
            <option key={name} value={name}>
              {name}，{city}
            </option>
          ))}
        </select>
      </label>
      <label>
        Hand-picked place
        <select
          value={options.manualPosition?.name ?? ''}
          onChange={event => set('manualPosition', places[event.target.selectedIndex - 1] ?? null)}
        >
          <option value="">the same</option>
          {places.map(({ name }) => (
            <option key={name}>{name}</option>
          ))}
        </select>
      </label>
      {choices.map(([name, label, texts]) => (
        <label key={name}>
          {label}
          <select value={`${options[name]}`} onChange={event => set(name, event.target.value as never)}>
            {Object.entries(texts).map(([value, text]) => (
              <option key={value} value={value}>
                {text}
              </option>
            ))}
          </select>
        </label>
      ))}
      <label>
        Position delay (s)
        <input
          type="number"
          min="0"
          value={options.positionDelay}
          onChange={event => set('positionDelay', event.target.valueAsNumber || 0)}
        />
      </label>
      {switches.map(([name, label]) => (
        <label key={name}>
          {label}
          <input
            type="checkbox"
            checked={Boolean(options[name])}
            onChange={event => set(name, event.target.checked as never)}
          />
        </label>
      ))}
    </section>
  );
}

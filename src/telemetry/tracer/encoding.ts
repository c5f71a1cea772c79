import { encode } from '#/platform/protobuf';
import { Daq } from './messages';
import { type EventRecord, type Fields, isRisk, type TracerState, valuesNow } from './state';

const asText = (value: unknown) => (value && typeof value === 'object' ? JSON.stringify(value) : value);

const toDot = (event: EventRecord) =>
  Object.fromEntries(Object.entries(event).map(([name, value]) => [name, asText(value)]));

/** The device record; what it lacks is taken from the fields of ordinary events. */
export function riskFields({ riskTemplate, dotTemplate }: TracerState): Fields {
  const own = Object.entries(riskTemplate.data);
  const data = own.map(([name, value]) => [name, value || dotTemplate.data[name] || value]);
  return { ...Object.fromEntries(data), ...valuesNow(riskTemplate) };
}

/** The body of one upload. Of several risk reports in a batch one device record remains. */
export function handleQuery(batch: EventRecord[], autoRisk: boolean, state: TracerState) {
  const dot = batch.filter(event => !isRisk(event)).map(toDot);
  const risk = autoRisk || dot.length < batch.length ? [riskFields(state)] : [];
  return encode(Daq, { dot, risk });
}

import protobuf from 'protobufjs';
import type { Message } from '#/platform/protobuf';
import { Daq } from '#/telemetry/tracer/messages';
import type { Service } from './service';

/** Builds a published decoder's type from ours. */
function typeOf(name: string, message: Message) {
  const type = new protobuf.Type(name);
  for (const [field, [number, kind]] of Object.entries(message)) {
    if (typeof kind === 'object') {
      type.add(typeOf(`${name}_${field}`, kind));
      type.add(new protobuf.Field(field, number, `${name}_${field}`, 'repeated'));
    } else {
      type.add(new protobuf.Field(field, number, kind));
    }
  }
  return type;
}

const Batch = typeOf('Daq', Daq);
const Result = typeOf('Result', { result: [1, 'int32'], data: [2, 'string'], message: [3, 'string'] });

type Fields = Record<string, unknown>;
interface EventBatch {
  dot?: Fields[];
  risk?: Fields[];
}

/** Takes the apps' event batches and adds them to the list. */
export const createLogEngine = (batches: EventBatch[]): Service<EventBatch> => ({
  async read(_, request) {
    try {
      const bytes = new Uint8Array(await request.arrayBuffer());
      return Batch.toObject(Batch.decode(bytes), { longs: Number });
    } catch {
      return undefined;
    }
  },
  answer(_path, _headers, batch) {
    if (!batch) return { result: 0, message: 'not a batch of events' };
    batches.push(batch);
    return { result: 1 };
  },
  seal: (_, answer) => Result.encode(Result.create(answer as Fields)).finish(),
});

import dayjs from 'dayjs';
import { createQueue } from '#/platform/queue';
import { getRecord, removeItem, setRecord } from '#/platform/storage';
import type { EventRecord } from './state';

/** Complete events that wait for upload, the newest first. */
export const commitStoreKey = 'localTracerCommit_';
/** Events that were recorded before the tracer was started. */
export const stageStoreKey = 'localTracerStage_';
export const seqIdStoreKey = 'localTracerSeqId_';

/** How long a value is kept after it was last saved: seven days. */
const storeValTime = 7 * 24 * 60 * 60 * 1000;

interface DaySequence {
  dateStr: string;
  /** Seconds since 1970 at the day's first event. */
  timestamp: string;
  num: number;
}

/** What tracers keep on the phone. One object serves both apps, since they share the keys. */
export class TracerStorage {
  /** The sequence ids of the events that are being uploaded. */
  readonly uploading = new Set<unknown>();
  private inTurn = createQueue();
  private sequence: DaySequence | undefined;

  private async read<Data>(key: string): Promise<Data | false> {
    const stored = await getRecord<{ time: number; data: Data }>(key);
    if (!stored) return false;
    if (Date.now() - stored.time <= storeValTime) return stored.data;
    await removeItem(key);
    return false;
  }

  private write = (key: string, data: unknown) => setRecord(key, { time: Date.now(), data });

  async save(key: string, data: unknown) {
    await this.write(key, data).catch(() => undefined);
  }

  remove = removeItem;

  /** False when the value is missing, too old or can't be read. */
  load<Data>(key: string) {
    return this.read<Data>(key).catch(() => false as const);
  }

  /** Replaces a list by what `change` makes of it, and lets nothing else change it meanwhile. Rejects when it can't. */
  change(key: string, change: (events: EventRecord[]) => EventRecord[]) {
    return this.inTurn(async () => {
      const events = change((await this.read<EventRecord[]>(key)) || []);
      if (events.length) await this.write(key, events);
      else await this.remove(key);
      return events;
    });
  }

  /** The time of the day's first event, followed by the event's number on that day. */
  getSeqId() {
    return this.inTurn(async () => {
      const dateStr = dayjs().format('YYYYMMDD');
      const last = this.sequence ?? (await this.load<DaySequence>(seqIdStoreKey));
      this.sequence =
        last && last.dateStr === dateStr
          ? { ...last, num: last.num + 1 }
          : { dateStr, timestamp: String(Math.floor(Date.now() / 1000)), num: 1 };
      const { timestamp, num } = this.sequence;
      await this.save(seqIdStoreKey, this.sequence);
      return timestamp + num;
    });
  }
}

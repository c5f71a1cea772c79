import type { Operation } from '#/shell/common/operation';
import { pathOf } from '#/shell/sales/operation';
import { sampleCases } from '#dev/samples/cases';
import { sampleCompanies } from '#dev/samples/companies';
import { sampleStatusRequests } from '#dev/samples/statusRequests';
import { sampleTasks } from '#dev/samples/tasks';
import { sampleVisits } from '#dev/samples/visits';
import {
  type Handler,
  type Handlers,
  notMine,
  Refusal,
  type RequestBody,
  type SampleRun,
  type Samples,
} from './sample';

/** The exported tables of operations, by the file that declares them. */
export type Tables = Record<string, Record<string, Record<string, Operation>>>;
/** The files with sample answers, by their paths below this folder. */
type SampleFiles = Record<string, () => Promise<Samples>>;

const serves = (path: string) => (table: Record<string, Operation>) =>
  Object.entries(table).some(([name, operation]) => pathOf(name, operation) === path);

/**
 * Finds who answers a path: the samples of `src/features/driver/lines/operations.ts` lie in `./driver/lines.ts`, those
 * of an app's shell in its `shell.ts`, or below `shell/`. They share the state of one run.
 */
export function createSampleAnswers(tables: Tables, samples: SampleFiles, paidBills = new Set<string>()) {
  const created = new Map<string, Promise<Handlers>>();
  const companies = sampleCompanies();
  const run: SampleRun = {
    doneTasks: new Set(),
    companies,
    tasks: sampleTasks(companies),
    visits: sampleVisits(companies),
    statusRequests: sampleStatusRequests(companies),
    customerVisits: new Map(),
    cases: sampleCases(companies),
    paidBills,
    readMessages: new Set(),
    ask: (operations, name, request, person) =>
      dataFor(pathOf(name, operations[name]), request, () => person) as Promise<never>,
  };

  /** The files that may answer a path; features can share one. */
  const filesFor = (path: string) =>
    Object.entries(tables)
      .filter(([, module]) => Object.values(module).some(serves(path)))
      .map(([file]) => file.replace(/^.*\/src\/(features\/)?/, '').replace('/operations.ts', ''))
      .map(folder => `./${folder.replace(/^shell\/(\w+)/, '$1/shell')}.ts`)
      .filter(file => file in samples);

  function handlersOf(file: string) {
    const handlers = created.get(file) ?? samples[file]().then(({ default: create }) => create(run));
    created.set(file, handlers);
    return handlers;
  }

  /** The data for a request. Whoever knows the path is asked, in turn, once the sender is known. */
  async function dataFor(
    path: string,
    body: RequestBody | undefined,
    identify: (body: RequestBody) => unknown,
  ) {
    const handlers = await Promise.all(filesFor(path).map(handlersOf));
    const known = handlers.flatMap<Handler>(table => table[path] ?? []);
    if (known.length) {
      if (!body) throw new Refusal('请求数据无法识别，请重新登录', { errorCode: 1001 });
      const person = identify(body);
      for (const handler of known) {
        const data = await handler(body, person as never);
        if (data !== notMine) return data ?? null;
      }
    }
    throw new Refusal(`没有示例数据：${path}`);
  }
  return dataFor;
}

import type { KeyPersonVisit } from '#/features/sales/fieldWork/visits/records';
import type { AnswerOf, Operation, RequestOf } from '#/shell/common/operation';
import { pathOf } from '#/shell/sales/operation';
import type { SampleCase } from '#dev/samples/cases';
import type { SampleCompany } from '#dev/samples/companies';
import type { SampleDriver } from '#dev/samples/people';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import type { sampleStatusRequests } from '#dev/samples/statusRequests';
import type { sampleTasks } from '#dev/samples/tasks';
import type { sampleVisits } from '#dev/samples/visits';

/** An answer with `ret` 0: the message for the user, and what else it carries. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly details: { errorCode?: number; data?: unknown; remain_times?: number } = {},
  ) {
    super(message);
  }
}

/** Returned by one of several features that share a path when the request is for another of them. */
export const notMine = Symbol('not mine');

// biome-ignore lint/suspicious/noExplicitAny: each handler knows the fields of its own requests
export type RequestBody = Record<string, any>;

/** Answers one operation with its `data`, or throws a `Refusal`. */
export type Handler<Answer = unknown, Person = never, Request = object> = (
  body: (Request extends void ? object : Request) & RequestBody,
  person: Person,
  // biome-ignore lint/suspicious/noConfusingVoidType: most operations that change something answer nothing
) => Answer | Promise<Answer> | typeof notMine | null | undefined | void;

/** The handlers of a feature, by the path of their operations, which some share. */
export type Handlers = Record<string, Handler[]>;

/** What the services know of one run, whichever feature asks. */
export interface SampleRun {
  /** The additional tasks that drivers have done, as `task:taskbillNo`. */
  doneTasks: Set<string>;
  /** The merchants of the sales apps; what one service changes, the others see. */
  companies: SampleCompany[];
  /** What salespeople have to do with them. */
  tasks: ReturnType<typeof sampleTasks>;
  /** When they visited them. */
  visits: ReturnType<typeof sampleVisits>;
  /** Who asked to have a merchant's business status changed, and what was decided. */
  statusRequests: ReturnType<typeof sampleStatusRequests>;
  /** Visits to customers who are no merchants yet, by their ids. */
  customerVisits: Map<string, KeyPersonVisit>;
  /** What was asked for after their orders. */
  cases: SampleCase[];
  /** What merchants have paid at the cashier, by the number of the bill. */
  paidBills: Set<string>;
  /** As `sales_id:msg_id`. */
  readMessages: Set<string>;
  /**
   * What another operation answers to the same person. A figure that counts what a page lists asks for that list, and
   * so says the same. The request is what the app would send; `limit` and `offset` too, where there are any.
   */
  ask<Operations extends Record<string, Operation>, Name extends keyof Operations & string>(
    operations: Operations,
    name: Name,
    request: object,
    person: SampleSalesperson | SampleDriver,
  ): Promise<AnswerOf<Operations[Name]>>;
}

/** What a file of sample answers exports. */
export interface Samples {
  default: (run: SampleRun) => Handlers;
  /** Parameters for the pages that show nothing without some, by route name. */
  sampleParams?: Record<string, object>;
}

const answersOf =
  <Person>() =>
  <Operations extends Record<string, Operation>>(
    operations: Operations,
    handlers: {
      [Name in keyof Operations]?: Handler<AnswerOf<Operations[Name]>, Person, RequestOf<Operations[Name]>>;
    },
  ): Handlers => {
    const byPath: Handlers = {};
    for (const [name, handler] of Object.entries(handlers)) {
      const path = pathOf(name, operations[name]);
      byPath[path] = [...(byPath[path] ?? []), handler as Handler];
    }
    return byPath;
  };

/** Sample answers for a table of the drivers' operations, of the types that the app reads. */
export const answersTo = answersOf<SampleDriver>();

/** The same for the sales apps. */
export const salesAnswersTo = answersOf<SampleSalesperson>();

/** The page of a list that a request asks for. */
export const pageOf = <Item>(items: Item[], { pageNum = 1, pageSize = 10 }: RequestBody) =>
  items.slice((pageNum - 1) * pageSize, pageNum * pageSize);

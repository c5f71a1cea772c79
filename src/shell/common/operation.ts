import type { SubjectFields } from './subject';

/** The names of all fields of a request, also of the records in it. */
type FieldsOf<Request> = Request extends readonly (infer Row)[]
  ? FieldsOf<Row>
  : Request extends object
    ? { [Name in keyof Request & string]: Name | FieldsOf<Request[Name]> }[keyof Request & string]
    : never;

export interface OperationSettings<Answer = unknown, Request = unknown> {
  /** False keeps the loading indicator away while it runs. */
  loading?: boolean;
  /**
   * For what files, claims, pays or changes something: the fields that name what it is about, wherever in the request they
   * stand. Without an answer nobody knows whether that was done. The call then rejects with `Unanswered`, and nothing
   * about the same is sent again unasked, in whatever words and wherever from.
   */
  once?: readonly FieldsOf<Request>[] | RegExp;
  /** Where the service says "not yet" in a normal answer: whether this one says that it was done. */
  accepts?(answer: Answer): boolean;
  /** The name of the operation that does the opposite. Once that is done, this may be done again unasked. */
  undoes?: string;
}

export interface Operation<Answer = unknown, Request = unknown> {
  loading: boolean;
  once?: SubjectFields;
  accepts?(answer: Answer): boolean;
  undoes?: string;
  /** Where the gateway serves it, with the prefix of its family. */
  path: string;
  /** Never there: carries the type of the answer's `data` to who calls the operation. */
  answer?: Answer;
  /** Never there either: what the service is asked with. */
  request?: Request;
}

/** A service operation; `Answer` is what its `data` holds, `Request` what it is asked with: `void` for nothing. */
export const operation = <Answer, Request>(
  path: string,
  { loading = true, ...settings }: OperationSettings<Answer, Request> = {},
): Operation<Answer, Request> => ({ path, loading, ...settings });

export type AnswerOf<Declared> = Declared extends Operation<infer Answer, infer _> ? Answer : never;
export type RequestOf<Declared> = Declared extends { request?: infer Request } ? Request : object;

/** What a call is given: nothing may be left out that the service needs. */
export type ArgumentsOf<Declared, Options> =
  undefined extends RequestOf<Declared>
    ? [request?: undefined, options?: Options]
    : object extends RequestOf<Declared>
      ? [request?: RequestOf<Declared>, options?: Options]
      : [request: RequestOf<Declared>, options?: Options];

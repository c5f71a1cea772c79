/** One of the services behind the gateway's address. */
export interface Service<Plain = unknown> {
  /** What the request says, out of its wrapping; nothing when it can't be read. */
  read(path: string, request: Request): Promise<Plain | undefined>;
  answer(path: string, headers: Headers, plain?: Plain): unknown;
  /** The form in which the answer travels: a record, a text or bytes. */
  seal?(path: string, answer: unknown): unknown;
}

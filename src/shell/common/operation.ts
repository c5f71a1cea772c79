export interface Operation<Answer = unknown> {
  /** Where the gateway serves it, with the prefix of its family. */
  path: string;
  /** False keeps the loading indicator away while it runs. */
  loading: boolean;
  /** Never there: carries the type of the answer's `data` to who calls the operation. */
  answer?: Answer;
}

/** A service operation; `Answer` is what its `data` holds. */
export const operation = <Answer = unknown>(path: string, { loading = true } = {}): Operation<Answer> => ({
  path,
  loading,
});

export type AnswerOf<Declared> = Declared extends Operation<infer Answer> ? Answer : never;

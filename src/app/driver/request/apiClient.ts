// biome-ignore lint/suspicious/noExplicitAny: a caller names the answer's type where it matters
export type ApiFunction = (params?: object, options?: object) => Promise<any>;
export const apiClient: Record<string, ApiFunction> = {};
export const errorCatcher = (failure: unknown) => console.error(failure);

import { inject } from 'vitest';

declare module 'vitest' {
  interface ProvidedContext {
    /** When the tests seem to run, as "2027-02-28T23:58"; the empty text for now. */
    begin: string;
  }
}

const System = Date;
const begin = inject('begin');

// Files that share a page share its clock as well.
if (begin && !('isMoved' in System)) {
  const ahead = new System(begin).getTime() - System.now();
  globalThis.Date = class extends System {
    static readonly isMoved = true;
    static override now = () => System.now() + ahead;

    constructor(...parts: [] | [string]) {
      if (parts.length > 0) super(...(parts as [string]));
      else super(System.now() + ahead);
    }
  } as unknown as DateConstructor;
}

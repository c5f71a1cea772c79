/** A table whose entries are made when they are first read, for large tables of which little is used. */
export function lazyTable<Name extends string, Value>(names: readonly Name[], make: (name: Name) => Value) {
  const table = {} as Record<Name, Value>;
  for (const name of names) {
    Object.defineProperty(table, name, {
      enumerable: true,
      configurable: true,
      get() {
        const value = make(name);
        Object.defineProperty(table, name, { enumerable: true, value });
        return value;
      },
    });
  }
  return table;
}

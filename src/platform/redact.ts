const secret = /token|^sign$|^clientId$|^tid$|^oss-auth$|^password$|ticket/i;

/** The JSON text of a record without its credentials, wherever they stand, also inside JSON texts. */
export function loggable(value: unknown): string {
  return (
    JSON.stringify(value, (key, member) => {
      if (secret.test(key)) return undefined;
      if (typeof member !== 'string' || !/^\s*[{[]/.test(member)) return member;
      try {
        return loggable(JSON.parse(member));
      } catch {
        return member;
      }
    }) ?? 'null'
  );
}

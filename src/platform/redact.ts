const secret = /token|^sign$|^clientId$|^tid$|^oss-auth$|^password$|ticket/i;

function withoutSecrets(key: string, member: unknown) {
  if (secret.test(key)) return undefined;
  if (typeof member !== 'string' || !/^\s*[{[]/.test(member)) return member;
  try {
    return loggable(JSON.parse(member));
  } catch {
    return member;
  }
}

/** The JSON text of a record without its credentials, wherever they stand, also inside JSON texts. Never throws. */
export function loggable(value: unknown): string {
  try {
    return JSON.stringify(value, withoutSecrets) ?? 'null';
  } catch (failure) {
    return JSON.stringify(String(failure));
  }
}

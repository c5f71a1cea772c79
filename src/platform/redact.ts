const secret =
  /token|^sign$|^clientId$|^tid$|^oss-auth$|^password$|ticket|face_?(photo|image)|accountNumber|card_?(no|num)/i;

/** The query of an address may hold a login. */
const withoutQueries = (text: string) => text.replace(/(\b[\w.+-]+:\/\/[^\s?"']*)\?[^\s"']*/g, '$1');

function withoutSecrets(key: string, member: unknown) {
  if (secret.test(key)) return undefined;
  if (typeof member !== 'string') return member;
  if (!/^\s*[{[]/.test(member)) return withoutQueries(member);
  try {
    return loggable(JSON.parse(member));
  } catch {
    return withoutQueries(member);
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

const PREFIX = 'kzapp://driver/';
/** What follows this mark is one value: JSON text as the request held it, with any sign in it. */
const CONTEXT = '&executePointParam=';

/** The pairs of a link's query. Values are texts as they stand; a key without "=" has none. */
export function parseQuery(query: string) {
  const pairs = query.split('&').map(pair => pair.split('='));
  return Object.fromEntries(pairs.map(([key, value]) => [key, value])) as Record<string, string | undefined>;
}

interface AppLink {
  routeName: string;
  params: Record<string, string | undefined>;
}

/** Reads an in-app link: a route name and an optional query. */
export function parseAppLink(link: string): AppLink {
  const mark = link.indexOf(CONTEXT);
  const plain = mark < 0 ? link : link.slice(0, mark);
  const [path, query = ''] = plain.replace(PREFIX, '').split('?');
  const params: AppLink['params'] = query ? parseQuery(query) : {};
  if (mark >= 0) params.executePointParam = link.slice(mark + CONTEXT.length);
  return { routeName: path, params };
}

const PREFIX = 'kzapp://driver/';
/** What follows this mark is one value: JSON text as the request held it, with any sign in it. */
const CONTEXT = '&executePointParam=';

export interface AppLink {
  routeName: string;
  /** Texts, not decoded; a key without "=" has no value. */
  params: Record<string, string | undefined>;
}

/** Reads an in-app link: a route name and an optional query. */
export function parseAppLink(link: string): AppLink {
  const mark = link.indexOf(CONTEXT);
  const plain = mark < 0 ? link : link.slice(0, mark);
  const [path, query = ''] = plain.replace(PREFIX, '').split('?');
  const params: AppLink['params'] = {};
  for (const pair of query ? query.split('&') : []) {
    const [key, value] = pair.split('=');
    params[key] = value;
  }
  if (mark >= 0) params.executePointParam = link.slice(mark + CONTEXT.length);
  return { routeName: path, params };
}

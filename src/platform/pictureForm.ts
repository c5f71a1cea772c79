/** Puts a picture into a form under the given file name. The browser reads the picture itself. */
export async function appendPicture(form: FormData, path: string, name: string) {
  const picture = await (await fetch(path)).blob();
  form.append('file', picture, name);
}

/** The browser fills in these two itself: the form's type names the boundary between its parts. */
export const formHeaders = ({ 'Content-Type': _type, Connection: _, ...headers }: Record<string, string>) =>
  headers;

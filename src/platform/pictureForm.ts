/** Puts a picture into a form under the given file name. The browser reads the picture itself. */
export async function appendPicture(form: FormData, path: string, name: string) {
  const picture = await (await fetch(path)).blob();
  form.append('file', picture, name);
}

/** The browser fills these in itself: the form's type carries the boundary between its parts. */
const filledIn = ['content-type', 'connection'];

export const formHeaders = (headers: Record<string, string>) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !filledIn.includes(name.toLowerCase())));

/** Puts a picture into a form under the given file name. The system reads the file while it sends. */
export async function appendPicture(form: FormData, path: string, name: string) {
  const uri = path.startsWith('/') ? `file://${path}` : path;
  form.append('file', { uri, name, type: 'multipart/form-data' } as unknown as Blob);
}

export const formHeaders = (headers: Record<string, string>) => headers;

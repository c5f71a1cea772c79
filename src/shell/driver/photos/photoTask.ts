/** One photo task, as services send it. Without `remark` it takes none. */
export interface PhotoTask {
  photo?: { photoArray?: string[]; photoMinCount?: number };
  imageTips?: string[];
  remark?: { remarkContent?: string };
  business?: object;
}

/** What the driver has done of a task, as pages submit it. */
export interface PhotoEntry {
  photoArray: string[];
  remarkContent: string;
  business: object;
  photoMinCount: number;
}

export type PhotoPatch = Partial<Pick<PhotoEntry, 'photoArray' | 'remarkContent'>>;

export const photoEntry = ({ photo, remark, business = {} }: PhotoTask): PhotoEntry => ({
  photoArray: photo?.photoArray ?? [],
  remarkContent: remark?.remarkContent ?? '',
  business,
  photoMinCount: photo?.photoMinCount ?? 0,
});

/** The task with what the driver has changed. */
export const withPatch = (task: PhotoTask, { photoArray, remarkContent }: PhotoPatch): PhotoTask => ({
  ...task,
  ...(photoArray && { photo: { ...task.photo, photoArray } }),
  ...(remarkContent !== undefined && { remark: { remarkContent } }),
});

export function lacksPhotos(task: PhotoTask) {
  const { photoArray, photoMinCount } = photoEntry(task);
  return photoArray.length < photoMinCount;
}

/** What a report still lacks of its photos. */
export const photoComplaint = (task: PhotoTask = {}) =>
  lacksPhotos(task) ? `上传图片的数量不能小于${photoEntry(task).photoMinCount}` : undefined;

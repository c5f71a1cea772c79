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
  remarkContent?: string;
  business?: object;
  photoMinCount: number;
}

export type PhotoPatch = Partial<Pick<PhotoEntry, 'photoArray' | 'remarkContent'>>;

export const photoEntry = ({ photo, remark, business = {} }: PhotoTask): PhotoEntry => ({
  photoArray: photo?.photoArray ?? [],
  remarkContent: remark?.remarkContent ?? '',
  business,
  photoMinCount: photo?.photoMinCount ?? 0,
});

/** The task with what the driver has changed, for pages that show it again later. */
export const withPatch = (task: PhotoTask, { photoArray, remarkContent }: PhotoPatch): PhotoTask => ({
  ...task,
  ...(photoArray && { photo: { ...task.photo, photoArray } }),
  ...(remarkContent !== undefined && { remark: { remarkContent } }),
});

export const lacksPhotos = ({ photoArray, photoMinCount }: PhotoEntry) => photoArray.length < photoMinCount;

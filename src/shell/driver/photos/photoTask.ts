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

export const lacksPhotos = ({ photoArray, photoMinCount }: PhotoEntry) => photoArray.length < photoMinCount;

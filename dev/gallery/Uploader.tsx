/*
 * Shows the uploader with several files, with a limit and with a single file. Pictures holds the
 * file list for each sample and joins the uploader to the host's photo album.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { host } from '#/platform/host';
import { Uploader, type UploaderFile, type UploaderProps } from '#/ui/base/Uploader/Uploader';
import { Sample } from './Sample';

/**
 * A given fileList only seeds the state. The held list and the handlers follow the spread, so they
 * replace any that the caller passes.
 */
function Pictures(props: UploaderProps) {
  const [files, setFiles] = useState<readonly UploaderFile[]>(props.fileList ?? []);
  // Appends to the list as it is when the photo arrives, not as it was when the album opened. A
  // failed pick changes nothing, since setFiles comes after the await.
  const add = async () => {
    const photo = await host.photos.openAlbum({});
    setFiles(held => [...held, photo]);
  };
  return (
    <Uploader
      {...props}
      fileList={files}
      onUpload={() => add().catch(() => {})}
      onDelete={setFiles}
      onPreview={(file, index) => console.log('preview', index, file.path)}
    />
  );
}

/**
 * Encoding is needed because a bare # would start a URL fragment and cut the picture off;
 * '#91D5FF' becomes '%2391D5FF'.
 */
const drawn = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="334" height="188"><path fill="${color}" d="M0 0h334v188H0z"/><circle cx="167" cy="94" r="60" fill="#fff"/></svg>`,
  )}`;

export default function UploaderPage() {
  return (
    <>
      <Sample name="Uploader, normal">
        <Pictures fileList={[{ path: drawn('#91D5FF') }, { path: drawn('#FF9600'), mime: 'video/mp4' }]} />
      </Sample>
      <Sample name="Uploader, normal, at most 3, with a face of its own">
        <Pictures limit={3} size={60} renderUploader={() => <Text>+ 照片</Text>} />
      </Sample>
      <Sample name="Uploader, single">
        <Pictures type="single" />
        <Pictures
          type="single"
          fileList={[{ path: drawn('#15BB5C') }]}
          singleWidth={200}
          singleHeight={112}
        />
      </Sample>
    </>
  );
}

/*
 * Makes the pictures and films that the app gets from camera and album by painting a subject's
 * name on a canvas. The name comes from the one set beforehand, else from a sheet (pick) or a
 * default (shoot), and the result is a blob behind an object URL.
 */
import type { HostPhotos, Photo, PhotoOptions } from '#/platform/host/contract';
import { phoneState } from '../phoneState';
import { ask } from './dialogs';

const subjects = ['车辆', '签收单', '门头', '货物'];
let next: string | undefined;

/** Names the picture that the camera or the album gives next, without asking. */
export function nextPhoto(name: string) {
  next = name;
}

/** Draws a picture that tells what, when and where, as a camera with a stamp does. */
function paint(canvas: HTMLCanvasElement | OffscreenCanvas, name: string) {
  const { width, height } = canvas;
  // The cast lets one function paint both kinds of canvas, so it must keep to calls that both
  // contexts have.
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  // The same name gives the same colour: AB sums to 65 + 66 = 131, which is the hue; larger sums
  // wrap at 360.
  const hue = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 360;
  context.fillStyle = `hsl(${hue} 35% 55%)`;
  context.fillRect(0, 0, width, height);
  context.fillStyle = '#fff';
  context.textAlign = 'center';
  context.font = `${height / 10}px sans-serif`;
  context.fillText(name, width / 2, height / 2);
  context.font = `${height / 36}px sans-serif`;
  context.fillText(new Date().toLocaleString('zh-CN'), width / 2, height * 0.92);
  context.fillText(phoneState.get().options.position.address, width / 2, height * 0.96);
}

const fileOf = (file: Blob, { width, height }: { width: number; height: number }) => ({
  path: URL.createObjectURL(file),
  size: file.size,
  width,
  height,
  mime: file.type,
});

async function draw(name: string, { compressImageQuality, compressImageMaxHeight }: PhotoOptions) {
  // Pictures are three wide to four high and at most 1600 high. A camera width of 600 arrives as a
  // height of 800 and gives 600 × 800; without a height it is 1200 × 1600.
  const height = Math.min(1600, compressImageMaxHeight ?? 1600);
  const canvas = new OffscreenCanvas(Math.round(height * 0.75), height);
  paint(canvas, name);
  const picture = await canvas.convertToBlob({ type: 'image/jpeg', quality: compressImageQuality });
  return fileOf(picture, canvas);
}

/** Films the same picture for a moment. */
async function film(name: string) {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: 240, height: 320 });
  const recorder = new MediaRecorder(canvas.captureStream(), { mimeType: 'video/webm' });
  // Started without a time slice, the recorder delivers its data after stop, so the first event
  // carries the whole film.
  const video = new Promise<Blob>(resolve => {
    recorder.ondataavailable = ({ data }) => resolve(data);
  });
  recorder.start();
  // The canvas stream gets a frame when the canvas is painted, hence the repeated painting over
  // about half a second.
  for (let frame = 0; frame < 5; frame++) {
    paint(canvas, name);
    await new Promise(resolve => setTimeout(resolve, 100));
  }
  recorder.stop();
  return fileOf(await video, canvas);
}

/** Takes what lies before the camera, without asking. */
export function shoot(options: PhotoOptions) {
  const name = next ?? '门头';
  // A name set beforehand serves one picture.
  next = undefined;
  return draw(name, options);
}

async function pick(title: string, options: PhotoOptions): Promise<Photo> {
  let name = next;
  // Cleared before the sheet opens, so a name set while it is open is kept for the following
  // picture.
  next = undefined;
  if (!name) {
    const buttons = subjects.map(subject => ({ name: subject, key: subject }));
    name = (await ask({ kind: 'sheet', titleDict: { title }, buttons, cancelDict: { name: '取消' } })).key;
  }
  // An empty or absent key, as after the back key, rejects the request.
  if (!name) throw new Error('User cancelled');
  // A film has a fixed size and ignores the quality and height in the options.
  return options.mediaType === 'video' ? film(name) : draw(name, options);
}

export const photos: HostPhotos = {
  openCamera: options => pick('拍照', options),
  openAlbum: options => pick('选择照片', options),
};

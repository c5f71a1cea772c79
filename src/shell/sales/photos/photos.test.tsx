import { type ReactElement, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { PortalHost } from '#/platform/ui/portal';
import { submitOnce } from '#/shell/common/submitOnce';
import config from '#config';
import { mountGateway } from '#dev/gateway/testing';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { screen } from '#dev/testing';
import { ImageUploader } from './ImageUploader';
import { storeImageUpload, videoUpload } from './upload';
import { VisitPhotoPicker } from './VisitPhotoPicker';

type Picker = (value: string[], onChange: (ids: string[]) => void) => ReactElement;

function Form({ picker, kept }: { picker: Picker; kept: { ids: string[] } }) {
  const [ids, setIds] = useState(kept.ids);
  kept.ids = ids;
  return picker(ids, setIds);
}

/** A form with a picker, and the ids that it keeps. */
async function form(picker: Picker) {
  const kept = { ids: [] as string[] };
  const gateway = mountGateway();
  return {
    gateway,
    kept,
    view: await screen(
      <PortalHost>
        <Form picker={picker} kept={kept} />
      </PortalHost>,
    ),
  };
}

const dialog = () => vi.waitFor(() => expect(hostSimulator.state().dialogs).toHaveLength(1));

test('photos taken one after the other stay both, are shown as they are stored, and go when that is confirmed', async () => {
  const { gateway, view, kept } = await form((value, onChange) => (
    <ImageUploader value={value} onChange={onChange} maxCount={2} showPhotoLibrary={false} />
  ));
  // The first is stored last.
  gateway.next({ path: '/upload', delay: 300 });
  for (const name of ['门头', '菜单']) {
    hostSimulator.nextPhoto(name);
    await view.getByText('上传图片').click();
  }
  await vi.waitFor(() => expect(kept.ids).toHaveLength(2));
  expect(new Set(kept.ids).size).toBe(2);
  const [first, second] = kept.ids;
  await expect.element(view.getByText('上传图片')).not.toBeInTheDocument();
  await vi.waitFor(() => expect(view.element().innerHTML).toContain(`${config.OSS.url}/${second}`));

  await view.getByLabelText('删除').last().click();
  await dialog();
  hostSimulator.answerDialog('confirm');
  await vi.waitFor(() => expect(kept.ids).toEqual([first]));
});

test('photos that can not be stored are each offered once more, and leave the others alone when given up', async () => {
  const { gateway, view, kept } = await form((value, onChange) => (
    <VisitPhotoPicker value={value} onChange={onChange} showPhotoLibrary />
  ));
  await view.getByLabelText('添加照片').click();
  await dialog();
  hostSimulator.nextPhoto('门头');
  hostSimulator.answerDialog('library');
  await vi.waitFor(() => expect(kept.ids).toHaveLength(1));

  for (const name of ['菜单', '后厨']) {
    gateway.next({ path: '/upload', answer: { message: '签名错误' } });
    await view.getByLabelText('添加照片').click();
    await dialog();
    hostSimulator.nextPhoto(name);
    hostSimulator.answerDialog('photo');
    await expect.element(view.getByText('图片上传失败，请稍候再试')).toBeVisible();
    expect(hostSimulator.state().loading).toBeNull();
    await view.getByText(name === '菜单' ? '重试' : '放弃').click();
    await expect.element(view.getByText('图片上传失败，请稍候再试')).not.toBeInTheDocument();
    await vi.waitFor(() => expect(kept.ids).toHaveLength(2));
  }
});

test('a form that is sent right after a photo was taken waits for it, and is sent at the next press', async () => {
  const { view, kept } = await form((value, onChange) => (
    <ImageUploader value={value} onChange={onChange} showPhotoLibrary={false} />
  ));
  const { openCamera } = host.photos;
  vi.spyOn(host.photos, 'openCamera').mockImplementation(async options => {
    await new Promise(resolve => setTimeout(resolve, 600));
    return openCamera(options);
  });
  hostSimulator.nextPhoto('门头');
  await view.getByText('上传图片').click();
  const send = vi.fn();
  const submit = submitOnce(async () => send(kept.ids.length));
  await submit();
  expect(send).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(kept.ids).toHaveLength(1));
  await submit();
  expect(send).toHaveBeenCalledExactlyOnceWith(1);
});

test('files keep their kind in their names, photos of stores their folder too', async () => {
  mountGateway();
  vi.spyOn(window, 'fetch').mockImplementation(async () => new Response('photo'));
  expect(await storeImageUpload('/photos/face.v1.JPG')).toMatch(/^stores\/[0-9a-f]{32}\.jpg$/);
  expect(await videoUpload('/videos/shop.MP4')).toMatch(/^[0-9a-f]{32}\.mp4$/);
});

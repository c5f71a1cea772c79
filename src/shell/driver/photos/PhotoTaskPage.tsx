import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { nativeBridge } from '../nativeBridge';
import { PageBase } from '../PageBase';
import { type ServerForm, ServerFormPage } from '../ServerFormPage';
import { PhotoTaskItem } from './PhotoTaskItem';
import { lacksPhotos, type PhotoPatch, type PhotoTask, photoEntry, withPatch } from './photoTask';

export interface PhotoTasks extends ServerForm {
  photoTaskList?: PhotoTask[];
}

interface PhotoRow {
  /** A photo that is still on its way must not end up with another task, should the list change meanwhile. */
  id: string;
  task: PhotoTask;
}

/** A page of photo tasks, with the button that sends them all. */
export abstract class PhotoTaskPage<Params extends PageParams = PageParams> extends PageBase<Params> {
  /** Until the answer names another one. */
  protected readonly title?: string;
  protected abstract load(): Promise<PhotoTasks | undefined>;
  /** What is said of the first task that lacks photos. */
  protected abstract complaint(place: number, photoMinCount: number): string;
  /** Gets the tasks with the driver's photos and remarks. */
  protected abstract send(tasks: PhotoTask[]): Promise<unknown>;

  private readonly list = new PagedList<PhotoRow, undefined, PhotoTasks>({
    end: 'first answer',
    idOf: ({ id }) => id,
    load: async () => {
      const answer = await this.load();
      const rows = answer?.photoTaskList?.map((task, place) => ({
        id: `${place} ${JSON.stringify(task.business)}`,
        task,
      }));
      return { rows, rest: answer };
    },
  });

  override componentDidMount() {
    this.keepRows(this.list);
    this.list.refresh();
  }

  private change(id: string, patch: PhotoPatch) {
    const row = this.list.rows.find(held => held.id === id);
    if (row) this.list.edit(row, { id, task: withPatch(row.task, patch) });
  }

  private readonly submit = async () => {
    const tasks = this.list.rows.map(({ task }) => task);
    const place = tasks.findIndex(lacksPhotos);
    if (place < 0) await this.send(tasks);
    else nativeBridge.showToast(this.complaint(place + 1, photoEntry(tasks[place]).photoMinCount));
  };

  override render() {
    return (
      <ServerFormPage
        title={this.title}
        onSubmit={this.submit}
        list={this.list}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { id, task } }) => (
          <PhotoTaskItem data={task} changeContent={patch => this.change(id, patch)} />
        )}
      />
    );
  }
}

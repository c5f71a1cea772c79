import { observer } from 'mobx-react';
import { Component } from 'react';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '../DriverList';
import { nativeBridge } from '../nativeBridge';
import { BottomButtons } from '../widgets/BottomButtons';
import type { ServerButton, ServerButtonGrid } from '../widgets/serverRecords';
import { PhotoTaskItem } from './PhotoTaskItem';
import {
  lacksPhotos,
  type PhotoEntry,
  type PhotoPatch,
  type PhotoTask,
  photoEntry,
  withPatch,
} from './photoTask';

export interface PhotoTasks {
  titleName?: string;
  photoTaskList?: PhotoTask[];
  handleButtons?: ServerButtonGrid;
}

interface Props {
  load: () => Promise<PhotoTasks | undefined>;
  onTitle: (title: string) => void;
  /** What is said of the first task that lacks photos. */
  complaint: (place: number, photoMinCount: number) => string;
  submit: (entries: PhotoEntry[]) => Promise<unknown>;
  onButtonPress: (button: ServerButton) => void;
}

interface PhotoRow {
  task: PhotoTask;
  place: number;
}

/** A list of photo tasks, and the button that sends them all. */
class PhotoTasksView extends Component<Props> {
  /** What the driver changed, task by task: it outlives a reload. */
  private readonly changes: PhotoPatch[] = [];

  private readonly list = new PagedList<PhotoRow, undefined, ServerButtonGrid>({
    end: 'first answer',
    keepsInput: true,
    load: async () => {
      const { titleName, photoTaskList = [], handleButtons } = (await this.props.load()) ?? {};
      if (titleName) this.props.onTitle(titleName);
      return {
        rows: photoTaskList.map((task, place) => ({
          task: withPatch(task, this.changes[place] ?? {}),
          place,
        })),
        rest: handleButtons,
      };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly change = (row: PhotoRow, patch: PhotoPatch) => {
    this.changes[row.place] = { ...this.changes[row.place], ...patch };
    this.list.edit(row, { ...row, task: withPatch(row.task, patch) });
  };

  private readonly submit = submitOnce(async () => {
    const entries = this.list.rows.map(({ task }) => photoEntry(task));
    const place = entries.findIndex(lacksPhotos);
    if (place >= 0) nativeBridge.showToast(this.props.complaint(place + 1, entries[place].photoMinCount));
    else await this.props.submit(entries);
  });

  private readonly onButtonPress = (button: ServerButton) => {
    if (button.actionType === 'upload') this.submit();
    else this.props.onButtonPress(button);
  };

  override render() {
    return (
      <>
        <DriverList
          list={this.list}
          renderItem={({ item: row }) => (
            <PhotoTaskItem data={row.task} changeContent={patch => this.change(row, patch)} />
          )}
        />
        <BottomButtons buttons={this.list.rest} onPress={this.onButtonPress} />
      </>
    );
  }
}

export const PhotoTaskList = observer(PhotoTasksView);

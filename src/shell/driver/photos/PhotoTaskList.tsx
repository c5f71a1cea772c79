import { Component } from 'react';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '../DriverList';
import { nativeBridge } from '../nativeBridge';
import { BottomButtons } from '../widgets/BottomButtons';
import type { ServerButton, ServerButtonGrid } from '../widgets/serverRecords';
import { PhotoTaskItem } from './PhotoTaskItem';
import { lacksPhotos, type PhotoEntry, type PhotoTask, photoEntry } from './photoTask';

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

/** A list of photo tasks, and the button that sends them all. */
export class PhotoTaskList extends Component<Props, { handleButtons?: ServerButtonGrid }> {
  override state: { handleButtons?: ServerButtonGrid } = {};
  private entries: PhotoEntry[] = [];

  private readonly list = new PagedList<{ task: PhotoTask; place: number }>({
    end: 'first answer',
    load: async () => {
      const { titleName, photoTaskList = [], handleButtons } = (await this.props.load()) ?? {};
      return {
        rows: photoTaskList.map((task, place) => ({ task, place })),
        apply: () => {
          this.entries = photoTaskList.map(photoEntry);
          this.setState({ handleButtons });
          if (titleName) this.props.onTitle(titleName);
        },
      };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly submit = submitOnce(async () => {
    const place = this.entries.findIndex(lacksPhotos);
    if (place >= 0)
      nativeBridge.showToast(this.props.complaint(place + 1, this.entries[place].photoMinCount));
    else await this.props.submit(this.entries);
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
          renderItem={({ item: { task, place } }) => (
            <PhotoTaskItem
              data={task}
              changeContent={patch => {
                this.entries[place] = { ...this.entries[place], ...patch };
              }}
            />
          )}
        />
        <BottomButtons buttons={this.state.handleButtons} onPress={this.onButtonPress} />
      </>
    );
  }
}

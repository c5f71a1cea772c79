import { Observer } from 'mobx-react';
import type { ReactNode } from 'react';
import type { PagedListViewProps } from '#/shell/common/PagedListView';
import { useSubmission } from '#/shell/common/useSubmission';
import { DriverList } from './DriverList';
import { DriverPage } from './DriverPage';
import { jumpTo } from './jumpTo';
import { BottomButtons } from './widgets/BottomButtons';
import type { ServerActionFields, ServerButton, ServerButtonGrid } from './widgets/serverRecords';

/** What a service says of its form, besides the questions. */
export interface ServerForm {
  titleName?: string;
  handleButtons?: ServerButtonGrid;
}

interface Props<Row, Form extends ServerForm> extends PagedListViewProps<Row, undefined, Form> {
  /** Until the service names another one. */
  title?: string;
  right?: ReactNode;
  /** The type of the button that sends the form. Any other one does what the service says. */
  submitType?: string;
  /** Gets the content of that button. */
  onSubmit: (content: ServerActionFields['actionContent']) => Promise<unknown>;
}

/** A driver's page with a form whose questions and buttons come from a service. */
export function ServerFormPage<Row, Form extends ServerForm>(props: Props<Row, Form>) {
  const { title, right, submitType = 'upload', onSubmit, ...rows } = props;
  const { submit, isSent } = useSubmission(onSubmit);
  const press = (button: ServerButton) => {
    if (button.actionType === submitType) submit(button.actionContent);
    else jumpTo(button);
  };
  return (
    <Observer>
      {() => {
        const { rest, hasInput } = rows.list;
        return (
          <DriverPage title={rest?.titleName || title} right={right} hasInput={hasInput && !isSent}>
            <DriverList {...rows} />
            <BottomButtons buttons={rest?.handleButtons} onPress={press} />
          </DriverPage>
        );
      }}
    </Observer>
  );
}

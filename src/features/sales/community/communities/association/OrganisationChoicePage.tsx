/*
 * Loads the tree of organisations and lets the user go down it column by column. Each step is kept
 * as a path in the state, and the first organisation without children is handed back to the page
 * that asked. The depth of the loaded tree decides how many columns the picker gets.
 */
import { listOf } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Picker } from '#/ui/common/wheels';
import type { Value } from '#/ui/common/wheels/options';
import { communityOperations } from '../operations';
import type { OrganisationNode } from './records';

const { getAllKzStoreOrgInfo } = callsOf(communityOperations);

/**
 * The upper bound for columns: a tree of three levels gets three, one of seven gets five.
 */
const MOST_LEVELS = 5;

/**
 * An empty or missing list has depth 0, and each level adds one: a parent with a single childless
 * child gives 1 + (1 + 0) = 2. The deepest branch counts.
 */
const depthOf = (organisations?: OrganisationNode[]): number =>
  listOf(organisations).reduce((depth, { children }) => Math.max(depth, 1 + depthOf(children)), 0);

interface State {
  /** From the top level down. */
  path: Value[];
}

/** Asks for an organisation without others below it. */
export default class OrganisationChoicePage extends PageBase<Answers<{ label: string; value: Id }>, State> {
  override state: State = { path: [] };

  override render() {
    const { path } = this.state;
    return (
      <SalesPage title="选择组织">
        <AnswerView isLasting load={getAllKzStoreOrgInfo}>
          {organisations => (
            <Picker.Menu
              data={organisations}
              // Names need the room of columns that would stay empty.
              level={Math.min(depthOf(organisations), MOST_LEVELS)}
              value={path}
              fieldNames={{ label: 'element_name', value: 'id', children: 'children' }}
              onChange={(values, options) => {
                // The path is stored for a leaf and for a parent alike, so the picker keeps
                // showing the way taken.
                this.setState({ path: values });
                const chosen = options.at(-1);
                // A parent only lengthens the path. An empty children array counts as a leaf, just
                // like a missing one.
                if (chosen && !chosen.children?.length) this.handBack(chosen as { label: string; value: Id });
              }}
            />
          )}
        </AnswerView>
      </SalesPage>
    );
  }
}

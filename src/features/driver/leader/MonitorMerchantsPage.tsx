import { inject } from '#/platform/stores';
import type { LeaderActions } from './feature';
import { TaskbillMerchantsPage } from './shared/TaskbillMerchantsPage';

class MonitorMerchantsPage extends TaskbillMerchantsPage<LeaderActions> {
  protected readonly calls = this.props.monitorAction;
}

export default inject<LeaderActions>('monitorAction')(MonitorMerchantsPage);

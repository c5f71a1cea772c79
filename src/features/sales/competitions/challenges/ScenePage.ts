import type { Id, PageProps } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import type { KnownRoutes } from '#/shell/sales/routeNames';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer } from '#/telemetry/pageNames';
import { leagueOf } from '../league/shared/leagueOf';
import type { OfLeague } from '../league/shared/leagueOperations';
import type { OfScene } from './operations';

export interface SceneParams extends Partial<OfLeague> {
  pk_scene_id: Id;
}

/** A page of one scene, where the user looks for his rivals. Its views and clicks tell who looks, and where. */
export class ScenePage<Params extends SceneParams = SceneParams> extends PageBase<Params> {
  readonly scene: OfScene = { ...leagueOf(this.params), pk_scene_id: this.params?.pk_scene_id };

  constructor(props: PageProps<Params, KnownRoutes>) {
    super(props);
    addPageTracer(this, this.reported);
  }

  private get reported() {
    const { sales_id: sale_id, org_id } = sessionInfo.app;
    return { scene_id: this.scene.pk_scene_id, sale_id, org_id };
  }

  readonly report = (click: number) => this.clickTrace(click, this.reported);
}

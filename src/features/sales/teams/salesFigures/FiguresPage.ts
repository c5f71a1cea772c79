import { fromJson } from '#/platform/functions';
import type { PageProps } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import type { KnownRoutes } from '#/shell/sales/routeNames';
import { addPageTracer } from '#/telemetry/pageNames';

const fields = ['mock_position_id', 'org_id', 'is_org'] as const;

/** Whose figures are shown: a salesperson's, an organisation's, or the user's own. Every request names him. */
export type Subject = { [Field in (typeof fields)[number]]?: number | string };

export interface FiguresParams extends Subject {
  /** All of that as JSON. */
  baseParams?: string;
}

function subjectOf({ baseParams, ...params }: FiguresParams = {}): Subject {
  if (baseParams) return fromJson<Subject>(baseParams) ?? {};
  return Object.fromEntries(fields.filter(field => field in params).map(field => [field, params[field]]));
}

/** A page of the compass. Its views and clicks tell whose figures it shows. */
export class FiguresPage<Params extends FiguresParams = FiguresParams, State = object> extends PageBase<
  Params,
  State
> {
  protected readonly subject = subjectOf(this.params);

  constructor(props: PageProps<Params, KnownRoutes>) {
    super(props);
    addPageTracer(this, this.reported);
  }

  private get reported() {
    return { org_id: this.subject.org_id, sale_id: this.subject.mock_position_id };
  }

  protected readonly report = (click: number) => this.clickTrace(click, this.reported);

  protected leaveWith(click: number) {
    this.report(click);
    this.goBack();
  }
}

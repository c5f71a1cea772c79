import ServiceEvaluationPage, { evaluationTabs } from './ServiceEvaluationPage';

/** The same with a third tab, for the single services. */
export default class ServiceEvaluationTabsPage extends ServiceEvaluationPage {
  protected override readonly tabs = [...evaluationTabs, { name: '服务明细' }];
}

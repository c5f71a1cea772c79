import type { ComponentType } from 'react';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { SalesPage } from '#/shell/sales/SalesPage';
import { PricesPage } from './PricesPage';
import type { PricedUnit, PriceParams, Prices, ReportClick } from './prices';

export interface RequestFormProps {
  prices: Prices;
  unit: PricedUnit;
  /** The request that is made again: the form begins with what it asked for. */
  earlier?: object;
  report: ReportClick;
  chooseOther: () => void;
  onSent: () => void;
}

interface Params extends PriceParams {
  item: object;
  /** Where the request began. */
  fromType?: 'history' | 'poolAndHistory';
}

interface State {
  /** Counts the goods that were chosen, each of which begins with an empty form. */
  form: number;
}

/** The page of a request for another price, where other goods can be chosen. */
export const requestPage = (Form: ComponentType<RequestFormProps>) =>
  class RequestPage extends PricesPage<Params, State> {
    override state: State = { form: 0 };

    /** A request knows the price that it wanted to change, which may be another one by now. */
    private readonly unitNow = new Answer(async (request: object) => {
      const { unitOf, search } = this.prices;
      const { ssu_id, card } = unitOf(request);
      const found = await search({ keywords: card.title ?? '', limit: 10, offset: 0 });
      const unit = found.flat().find(other => String(other.ssu_id) === String(ssu_id));
      return unitOf(unit?.record ?? request);
    }, true);

    private get earlier() {
      return this.params?.fromType && this.params.item;
    }

    override componentDidMount() {
      const owner = this.params?.areaInfo ? 'areaInfo' : 'company_id';
      this.checkParams(['item', owner], () => {
        if (this.earlier) this.unitNow.show(this.earlier);
      });
    }

    private readonly chooseOther = async () => {
      const { routes, params } = this.prices;
      const item = await this.askPage(routes.choice, params);
      if (!item) return;
      this.addParams({ item, fromType: undefined });
      this.setState(({ form }) => ({ form: form + 1 }));
    };

    override render() {
      const item = this.params?.item;
      const { earlier } = this;
      if (!item) return null;
      const unit = earlier ? this.unitNow.value : this.prices.unitOf(item);
      if (!unit)
        return (
          <SalesPage title="商品调价">
            <AnswerView answer={this.unitNow}>{() => null}</AnswerView>
          </SalesPage>
        );
      return (
        <Form
          key={this.state.form}
          prices={this.prices}
          unit={unit}
          earlier={earlier}
          report={this.report}
          chooseOther={this.chooseOther}
          onSent={this.finishPage}
        />
      );
    }
  };

import type { ComponentType } from 'react';
import { PricesPage } from './PricesPage';
import type { PricedUnit, PriceParams, Prices, ReportClick } from './prices';

export interface RequestFormProps {
  prices: Prices;
  unit: PricedUnit;
  /** The same was asked for before, and the form begins with that. */
  isRepeated: boolean;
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
  item?: object;
  isRepeated: boolean;
  /** Counts the goods that were chosen, each of which begins with an empty form. */
  form: number;
}

/** The page of a request for another price, where other goods can be chosen. */
export const requestPage = (Form: ComponentType<RequestFormProps>) =>
  class RequestPage extends PricesPage<Params, State> {
    override state: State = {
      item: this.params?.item,
      isRepeated: this.params?.fromType !== undefined,
      form: 0,
    };

    override componentDidMount() {
      this.checkParams(['item']);
    }

    private readonly chooseOther = async () => {
      const { routes, params } = this.prices;
      const item = await this.askPage(routes.choice, params);
      if (item) this.setState(({ form }) => ({ item, isRepeated: false, form: form + 1 }));
    };

    override render() {
      const { item, isRepeated, form } = this.state;
      if (!item) return null;
      return (
        <Form
          key={form}
          prices={this.prices}
          unit={this.prices.unitOf(item)}
          isRepeated={isRepeated}
          report={this.report}
          chooseOther={this.chooseOther}
          onSent={this.finishPage}
        />
      );
    }
  };

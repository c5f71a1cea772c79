import type { ComponentType } from 'react';
import { on } from '#/platform/events';
import { PricesPage } from './PricesPage';
import type { PricedUnit, PriceParams, Prices, ReportClick } from './prices';

export interface RequestFormProps {
  prices: Prices;
  unit: PricedUnit;
  /** The same was asked for before, and the form begins with that. */
  isRepeated: boolean;
  report: ReportClick;
  chooseOther: () => void;
  onBack: () => void;
  /** A price has been raised, which needs no review. */
  onRaised: () => void;
}

interface Params extends PriceParams {
  item: object;
  /** Where the request began. */
  fromType?: 'history' | 'poolAndHistory';
  /** Runs when a price has been raised. */
  callBack?: () => void;
}

interface State {
  item?: object;
  isRepeated: boolean;
  /** Counts the goods that were chosen, each of which begins with an empty form. */
  form: number;
}

/** The page of a request for another price. Who wants other goods chooses them on pages that come back to it. */
export const requestPage = (Form: ComponentType<RequestFormProps>) =>
  class RequestPage extends PricesPage<Params, State> {
    override state: State = {
      item: this.params?.item,
      isRepeated: this.params?.fromType !== undefined,
      form: 0,
    };

    override componentDidMount() {
      this.checkParams(['item']);
      this.untilUnmount(
        on('PriceEditChange', ({ type, rowItem }) => {
          if (type !== 1) return;
          this.setState(({ form }) => ({ item: rowItem, isRepeated: false, form: form + 1 }));
        }),
      );
    }

    private readonly chooseOther = () => {
      const { routes, params } = this.prices;
      this.goPage(routes.choice, { ...params, hideBatchEntry: true });
    };

    private readonly raised = () => {
      this.goBack();
      this.params?.callBack?.();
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
          onBack={this.goBack}
          onRaised={this.raised}
        />
      );
    }
  };

import type { ComponentType } from 'react';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { SalesPage } from '#/shell/sales/SalesPage';
import { PricesPage } from './PricesPage';
import type { PricedUnit, PriceParams, Prices, ReportClick } from './prices';

/** What is filled in about the goods on show; nothing of what stands there as it did at first. */
interface Input<Proof> {
  price?: string;
  /** What a lower price is justified with. */
  proof?: Proof;
}

export interface RequestFormProps<Proof = unknown> {
  prices: Prices;
  unit: PricedUnit;
  /** The request that is made again: the form begins with what it asked for. */
  earlier?: object;
  input: Input<Proof>;
  onChange: (part: Input<Proof>) => void;
  report: ReportClick;
  chooseOther: () => void;
  onSent: () => void;
}

interface Params extends PriceParams {
  item: object;
  /** Where the request began. */
  fromType?: 'history' | 'poolAndHistory';
}

interface State<Proof> {
  input: Input<Proof>;
  /** Counts the forms: another one begins with other goods, and when the phone brings back what was filled in. */
  form: number;
}

/** The page of a request for another price, where other goods can be chosen. */
export const requestPage = <Proof,>(Form: ComponentType<RequestFormProps<Proof>>) =>
  class RequestPage extends PricesPage<Params, State<Proof>> {
    override state: State<Proof> = { input: {}, form: 0 };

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
        this.keepForm();
      });
    }

    private readonly begin = (input: Input<Proof>, then?: () => void) =>
      this.setState(({ form }) => ({ input, form: form + 1 }), then);

    private readonly keepForm = () => {
      const { item = {} } = this.params ?? {};
      const name = `price for ${this.owner} of ${this.prices.unitOf(item).ssu_id}`;
      this.keepInput(name, () => this.state.input, this.begin);
    };

    private readonly change = (part: Input<Proof>) =>
      this.setState(({ input }) => ({ input: { ...input, ...part } }));

    private readonly chooseOther = async () => {
      const { routes, params } = this.prices;
      const item = await this.askPage(routes.choice, params);
      if (!item) return;
      this.addParams({ item, fromType: undefined });
      this.begin({}, this.keepForm);
    };

    override render() {
      const item = this.params?.item;
      const { earlier } = this;
      if (!item) return null;
      const unit = earlier ? this.unitNow.value : this.prices.unitOf(item);
      if (!unit)
        return (
          <SalesPage white title="商品调价">
            <AnswerView answer={this.unitNow}>{() => null}</AnswerView>
          </SalesPage>
        );
      return (
        <Form
          key={this.state.form}
          prices={this.prices}
          unit={unit}
          earlier={earlier}
          input={this.state.input}
          onChange={this.change}
          report={this.report}
          chooseOther={this.chooseOther}
          onSent={this.finishPage}
        />
      );
    }
  };

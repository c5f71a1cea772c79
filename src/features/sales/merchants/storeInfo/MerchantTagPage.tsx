import { StyleSheet, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { Checkbox } from '#/ui/sales/Checkbox';
import type { MerchantStore } from '../merchantDetail/shared/MerchantStore';
import { saveCompanyManagePlace, saveCompanyTag } from '../merchantDetail/shared/merchantCalls';
import { merchantOf } from '../merchantDetail/shared/merchants';

interface Entry {
  code?: Id;
  name?: string;
  manage_place_code?: Id;
  manage_place_name?: string;
  is_choose?: Id;
}

interface Kind {
  title: string;
  /** Before the tag is taken away. */
  question: string;
  entries: (merchant: MerchantStore, given: Entry[]) => Entry[];
  save: (company_id: string, op_type: number, code: Id) => Promise<string>;
}

/** By the route that shows it. */
const kinds: Record<string, Kind> = {
  ViewPlaceOfBusiness: {
    title: '选择经营场景',
    question: '确认删除该经营场景？',
    entries: (_, given) =>
      given.map(({ code, name, manage_place_code = code, manage_place_name = name, is_choose }) => ({
        code: manage_place_code,
        name: manage_place_name,
        is_choose,
      })),
    save: (company_id, op_type, manage_place_code) =>
      saveCompanyManagePlace({ company_id, op_type, manage_place_code }),
  },
  ViewAfterPromise: {
    title: '售后承诺',
    question: '确认删除该售后承诺？',
    entries: ({ storeInfo, info }) => storeInfo.manage_tag ?? info.manage_tag?.tags ?? [],
    save: (company_id, op_type, tag_code) => saveCompanyTag({ company_id, op_type, tag_code }),
  },
};

/** Anything else that the service answers tells why it didn't. */
const DONE = '操作成功';

const SET = 1;
const REMOVE = 2;

interface Params {
  companyId: Id;
  manage_place?: Entry[];
}

interface State {
  /** The code that was chosen here; empty after it was taken away. */
  chosen?: Id;
}

/** Sets one tag of a merchant, which is saved with the press on it. */
export default class MerchantTagPage extends PageBase<Params, State> {
  override state: State = {};

  private readonly kind = kinds[this.props.navigation.state.routeName];
  private readonly merchant = merchantOf(this, this.getParam('companyId'));

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.merchant.fetchInfoOnce();
      this.keepFresh(this.merchant.about);
    });
  }

  override componentWillUnmount() {
    // The page below shows the new tag.
    this.merchant.fetchInfo();
    super.componentWillUnmount();
  }

  private get entries() {
    return this.kind.entries(this.merchant, this.getParam('manage_place') || []);
  }

  private get chosen() {
    const { chosen = this.entries.find(({ is_choose }) => isYes(is_choose))?.code ?? '' } = this.state;
    return chosen;
  }

  private readonly change = submitOnce(async (pressed: Id) => {
    const { chosen: before } = this;
    const isRemoval = isEmpty(pressed);
    if (isRemoval && !(await confirm(this.kind.question, { yes: '确认' }))) return;
    this.setState({ chosen: isRemoval ? '' : pressed });
    const [op_type, code] = isRemoval ? [REMOVE, before] : [SET, pressed];
    let answer = '';
    try {
      answer = await this.kind.save(this.merchant.companyId, op_type, code);
    } finally {
      if (answer !== DONE) this.setState({ chosen: before });
    }
    const told = nativeBridge.showToast(answer, answer === DONE ? 'success' : 'fail');
    if (isRemoval) return;
    await told;
    this.finishPage();
  });

  override render() {
    return (
      <SalesPage title={this.kind.title}>
        <View style={styles.tags}>
          <Checkbox value={this.chosen} onChange={this.change}>
            {this.entries.map(({ code = '', name }) => (
              <Checkbox.Item key={code} label={name} value={code} />
            ))}
          </Checkbox>
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ tags: { marginTop: 16, padding: 16, backgroundColor: colors.white } });

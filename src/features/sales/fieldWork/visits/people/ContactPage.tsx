import { StyleSheet, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { tellStored } from '#/shell/common/sendOnce';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { InputItem } from '#/ui/sales/InputItem';
import { readTyped } from '#/ui/sales/InputItem/typed';
import { merchantVisits, poiVisits } from '../shared/VisitStore';

interface Params {
  name?: string;
  phone?: string;
  contact_id?: Id;
  poi_id?: Id;
  companyId?: Id;
}

interface State {
  name: string;
  phone: string;
  isSaved?: boolean;
}

interface Props {
  /** Whether he is asked for as the owner of a place. */
  isOwner?: boolean;
}

/** Adds somebody whom salespeople meet at a merchant's or another place, or changes who he is. */
export default class ContactPage extends PageBase<Params, State, Props> {
  private readonly given = {
    name: this.getParam('name') ?? '',
    phone: readTyped(String(this.getParam('phone') ?? ''), 'phone')[0],
  };
  override state: State = this.given;

  private readonly contactId = this.getParam('contact_id');
  private readonly isPoi = !isEmpty(this.getParam('poi_id'));
  private readonly visit = this.isPoi
    ? poiVisits.of(this, this.getParam('poi_id'))
    : merchantVisits.of(this, this.getParam('companyId'));

  override componentDidMount() {
    this.checkParams([this.isPoi ? 'poi_id' : 'companyId'], () => {
      const who = `${this.props.isOwner ? 'owner' : 'contact'} ${this.contactId ?? ''}`;
      this.keepState(
        `${who} of ${this.isPoi ? 'place' : 'merchant'} ${this.visit.companyId}`,
        'name',
        'phone',
      );
    });
  }

  private get words() {
    if (this.props.isOwner)
      return { title: '编辑店主信息', done: '新增店主信息成功', name: '店主姓名', phone: '店主手机号' };
    const title = isEmpty(this.contactId) ? '新增被访人' : '编辑被访人';
    return { title, done: `${title}成功`, name: '被访人姓名', phone: '被访人手机' };
  }

  private readonly save = submitOnce(async () => {
    const { name, phone } = this.state;
    const contact = { name, phone, contact_id: this.contactId };
    const isSaved = await this.visit.addLink(contact, this.props.isOwner);
    if (!isSaved) return;
    tellStored();
    this.setState({ isSaved });
    await nativeBridge.showToast(this.words.done, 'success');
    this.finishPage();
  });

  override render() {
    const { words } = this;
    const { name, phone, isSaved } = this.state;
    const isChanged = name !== this.given.name || phone !== this.given.phone;
    return (
      <SalesPage title={words.title} hasInput={isChanged && !isSaved}>
        <View style={styles.form}>
          <InputItem
            clear
            labelNumber={6}
            placeholder="请输入"
            value={name}
            onChange={text => this.setState({ name: text })}
          >
            {words.name}
          </InputItem>
          <InputItem
            clear
            type="phone"
            labelNumber={6}
            placeholder="请输入"
            value={phone}
            onChange={text => this.setState({ phone: text })}
          >
            {words.phone}
          </InputItem>
        </View>
        <Button
          type="primary"
          disabled={isEmpty(name) || isEmpty(phone)}
          style={styles.save}
          onPress={this.save}
        >
          保存
        </Button>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  form: { marginTop: 8, backgroundColor: colors.white },
  save: { margin: 16 },
});

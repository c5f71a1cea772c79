import { observer } from 'mobx-react';
import { WholeNumberItem } from '#/features/sales/blocks/formRows/WholeNumberItem';
import { isEmpty } from '#/platform/functions';
import { reportFault } from '#/shell/common/reportFault';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { Item } from '#/ui/sales/formRows/Item';
import { List } from '#/ui/sales/formRows/List';
import { readTyped } from '#/ui/sales/InputItem/typed';
import type { NewClueForm } from './NewClueForm';

const chosen = { showArrow: true, showLine: true, placeholder: '未选择' };
const typed = { editable: true, showLine: true, placeholder: '未输入' };

/** What is asked about a place that may become a merchant. */
export const NewClueRows = observer(({ form }: { form: NewClueForm }) => {
  const { askPage } = usePageMoves();
  const { record, change } = form;

  const warnOfDouble = async () => {
    const msg = await form.findDouble().catch(reportFault);
    if (msg) nativeBridge.alert({ title: '', msg, buttons: [{ name: '确认', key: 'confirm' }] });
  };
  const askName = async () => {
    const name = await askPage('ViewStoreName');
    if (name === undefined) return;
    change({ name });
    warnOfDouble();
  };
  const askTypes = async () => {
    const params = { companyId: undefined, from: 'edit', companyName: record.name, selectList: '[]' };
    const types = await askPage('SearchStoreType', params);
    if (types?.length) change({ company_mainType: types });
  };
  const askDish = async () => {
    const main_dish = await askPage('ViewStoreMainCate');
    if (main_dish !== undefined) change({ main_dish });
  };
  const askScene = async () => {
    const place = await askPage('ViewStorePlaceSelection', { list: form.places });
    if (place) change({ place: place.id, place_remark: place.mark });
  };
  const askPhoto = async () => {
    const door = await askPage('ViewUploadStoreImage', { url: record.facade_pic });
    if (!door) return;
    const { photo, spot } = door;
    change({ facade_pic: photo, facade_shot_lat: spot.lat, facade_shot_lng: spot.lon });
  };
  const askAddress = async () => {
    const place = await askPage('ViewChoseMerchantAddress');
    if (!place) return;
    change({ address: place.address, poi_latitude: place.latitude, poi_longitude: place.longitude });
    warnOfDouble();
  };

  return (
    <>
      <List>
        <Item {...chosen} must title="商户名称" value={record.name} onPress={askName} />
        <Item
          {...chosen}
          must
          title="商户类型"
          value={record.company_mainType?.map(({ label }) => label).join('，')}
          onPress={askTypes}
        />
        <WholeNumberItem
          {...typed}
          must
          title="容客量(座位)"
          value={record.seat_num}
          onChangeText={seat_num => change({ seat_num })}
        />
        <Item
          {...chosen}
          must
          title="主营菜品"
          placeholder="未输入"
          value={record.main_dish}
          onPress={askDish}
        />
        <Item {...chosen} must title="经营场景" value={form.placeName} onPress={askScene} />
      </List>
      <Item
        {...chosen}
        must={form.needsPhoto}
        title="门脸照片"
        value={isEmpty(record.facade_pic) ? '未上传' : '已上传'}
        onPress={askPhoto}
      />
      <List>
        <Item {...chosen} must title="商户地址" value={record.address} onPress={askAddress} />
        <Item
          {...typed}
          must
          title="详细地址"
          maxLength={40}
          value={record.address_detail}
          onChangeText={address_detail => change({ address_detail })}
        />
      </List>
      <List>
        <Item
          {...typed}
          title="店主姓名"
          maxLength={20}
          value={record.person_name}
          onChangeText={person_name => change({ person_name })}
        />
        <Item
          {...typed}
          title="店主手机号"
          keyboardType="phone-pad"
          value={record.phone}
          onChangeText={text => change({ phone: readTyped(text, 'phone')[1] })}
        />
      </List>
    </>
  );
});

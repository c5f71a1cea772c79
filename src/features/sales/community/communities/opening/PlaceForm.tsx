import { StyleSheet, View } from 'react-native';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { Item } from '#/ui/sales/formRows/Item';
import { communityOperations } from '../operations';
import { FieldName } from './FieldName';
import { FormLink } from './FormLink';
import { areaOf, type PlaceFields } from './records';

const { getAllCommunityType } = callsOf(communityOperations);

interface Props {
  place: PlaceFields;
  required: readonly ('poi_name' | 'type' | 'area' | 'poi_address')[];
  disabled?: boolean;
  /** Offers to go on with a place that is stored already. */
  onChooseKnown?: () => void;
  onChange: (change: Partial<PlaceFields>) => void;
}

/** Asks where a community could open. */
export function PlaceForm({ place, required, disabled, onChooseKnown, onChange }: Props) {
  const { askPage } = usePageMoves();
  // Types count from 1, in the order of their names.
  const answer = useAnswer(async () => Object.values(await getAllCommunityType()), undefined, true);
  const types = answer.value ?? [];

  const askPlace = async () => {
    const { lat, lon } = place.target_location ?? {};
    const chosen = await askPage('ViewChoseMerchantAddress', { lat, lon, isBRole: false });
    if (!chosen) return;
    const { province = '', city = '', region, address = '', latitude, longitude } = chosen;
    onChange({
      province,
      city,
      region: region || city,
      poi_address: address,
      target_location: { lat: latitude, lon: longitude },
    });
  };

  return (
    <View style={styles.groups}>
      <Item
        editable
        clear={!disabled}
        disabled={disabled}
        textAlign="left"
        before={<FieldName name="社区名称" required={required.includes('poi_name')} />}
        placeholder={disabled ? '' : '请输入'}
        value={place.poi_name}
        after={onChooseKnown && <FormLink text="选择已有社区" onPress={onChooseKnown} />}
        onChangeText={poi_name => onChange({ poi_name })}
      />
      <Item
        showArrow={!disabled}
        disabled={disabled}
        textAlign="left"
        before={<FieldName name="区域类型" required={required.includes('type')} />}
        placeholder={disabled ? '' : '请选择'}
        value={place.type_name}
        pickerData={types.map((label, index) => ({ label, value: index + 1 }))}
        pickerValue={place.type}
        cols={1}
        // With no types, such as after a lost answer, a press asks for them again.
        onPress={answer.refresh}
        onPickerOk={([type]) => onChange({ type, type_name: types[Number(type) - 1] ?? '' })}
      />
      <View>
        <Item
          showArrow={!disabled}
          disabled={disabled}
          showLine
          textAlign="left"
          before={<FieldName name="自提点" required={required.includes('area')} />}
          placeholder={disabled ? '' : '请选择'}
          value={areaOf(place)}
          onPress={askPlace}
        />
        <Item
          editable
          clear={!disabled}
          disabled={disabled}
          textAlign="left"
          before={<FieldName name="详细地址" required={required.includes('poi_address')} />}
          placeholder={disabled ? '' : '请输入'}
          value={place.poi_address}
          onChangeText={poi_address => onChange({ poi_address })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ groups: { gap: 12 } });

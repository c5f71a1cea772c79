import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIphoneX } from '#/platform/screen';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import type { SheetHandle } from '#/ui/common/popups/PopupSheetView';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { Form } from '#/ui/sales/Form';
import { KZModal } from '#/ui/sales/KZModal';
import type { SaleArea } from './records';

interface Options {
  areas: readonly SaleArea[];
  /** Its place among them. */
  chosen: number;
  onChoose: (place: number) => void;
  onGo: () => void;
  onClose: () => void;
}

/** Asks for which sale area prices are to be changed. */
export function chooseArea({ areas, chosen, onChoose, onGo, onClose }: Options) {
  const ref = createRef<SheetHandle>();
  KZModal.popup({
    ref,
    isBackRemove: true,
    title: '选择售卖区',
    right: <CommonIcon name="ic_close" size={14} color={colors.grey} />,
    rightAction: onClose,
    onMaskClose: onClose,
    content: (
      <View style={styles.content}>
        <Form.Selector
          data={areas}
          labelKey="area_name"
          defaultSelIndexs={[chosen]}
          allowDeselected={false}
          onPress={([place]) => onChoose(place)}
        />
        <Button
          type="primary"
          onPress={() => {
            ref.current?.onClose();
            onGo();
          }}
        >
          去调价
        </Button>
      </View>
    ),
  });
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16, paddingBottom: isIphoneX ? 50 : 16 },
});

/*
 * Opens a popup with a selector of sale areas and a button that leads on to the prices. Choosing
 * and going on are separate: each choice is passed to the caller at once, while the popup's result
 * only says whether the button was pressed.
 */
import { StyleSheet, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { Form } from '#/ui/sales/Form';
import { KZModal } from '#/ui/sales/KZModal';
import type { SaleArea } from './records';

interface Options {
  areas: readonly SaleArea[];
  /** Its place among them. */
  chosen: number;
  /**
   * Called on each press in the selector, before the popup closes, so dismissing it does not undo
   * a choice.
   */
  onChoose: (place: number) => void;
}

/** Asks for which sale area prices are to be changed. Tells whether to go there now. */
export const chooseArea = ({ areas, chosen, onChoose }: Options) =>
  KZModal.popup<boolean>({
    title: '',
    left: '选择售卖区',
    styles: { dismissText: styles.title },
    right: <CommonIcon name="ic_close" size={14} color={colors.grey} />,
    // Deselecting is turned off, so that `onChoose` is not left without a place when the chosen
    // area is pressed again.
    content: close => (
      <View style={styles.content}>
        <Form.Selector
          data={areas}
          labelKey="area_name"
          defaultSelIndexs={[chosen]}
          allowDeselected={false}
          onPress={([place]) => onChoose(place)}
        />
        <Button type="primary" onPress={() => close(true)}>
          去调价
        </Button>
      </View>
    ),
  });

const styles = StyleSheet.create({
  title: { color: colors.ink },
  content: { gap: 24, padding: 16, paddingBottom: 16 + bottomHeight },
});

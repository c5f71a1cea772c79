/*
 * Shows the people of a visit form as rows that hold no state: what is displayed comes from
 * `form`, and presses go to the callbacks. A choice therefore appears only once the caller passes
 * a changed form.
 */
import { StyleSheet, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Item } from '#/ui/sales/formRows/Item';
import { Switch } from '#/ui/sales/Switch';
import type { VisitForm } from '../VisitForm';

interface ContactProps {
  form: VisitForm;
  /** Opens the page on which somebody is chosen. */
  onChoose: () => void;
}

/** Whom the salesperson met. */
export const InterviewedRows = ({ form, onChoose }: ContactProps) => (
  <>
    <Item
      title="被访人"
      value={form.contact_name}
      placeholder="请选择"
      showArrow
      showLine
      onPress={onChoose}
    />
    {!isEmpty(form.contact_phone) && <Item title="手机号" value={form.contact_phone} showLine />}
  </>
);

/**
 * `onChoose` leads to the choice of a manager here, and can only be pressed while the switch is
 * on.
 */
interface AccompanyProps extends ContactProps {
  /**
   * Gets the wanted state; the switch and the row below it follow `form.switchValue`, so the
   * caller has to store it.
   */
  onSwitch: (isAccompanied: boolean) => void;
}

/** Whether a manager came along, and who. */
export const AccompanyRows = ({ form, onSwitch, onChoose }: AccompanyProps) => (
  <>
    <Item
      title="陪访"
      wrap={{ paddingVertical: 8 }}
      right={
        <View style={styles.switch}>
          <Switch checked={form.switchValue} onChange={onSwitch} />
        </View>
      }
      showLine
    />
    {form.switchValue && (
      <Item title="陪访人" value={form.accomp_name} placeholder="请选择" showArrow onPress={onChoose} />
    )}
  </>
);

/**
 * The wrapper fills the space beside the title, so that the switch sits at the right edge.
 */
const styles = StyleSheet.create({ switch: { flex: 1, alignItems: 'flex-end' } });

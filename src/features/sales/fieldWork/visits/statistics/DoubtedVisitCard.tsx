/*
 * Shows one visit as a card with its picture, day, period and salesperson, and marks it as
 * doubtful where that applies. It keeps no state: the text comes from the record, a tap goes to
 * the caller, and only the mark also depends on the session.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { isYes } from '#/platform/numbers';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { VisitPicture } from '../shared/cards/VisitPicture';
import type { VisitRecord } from '../shared/records';
import { VisitLinkCard } from './VisitLinkCard';

interface Props {
  info: VisitRecord;
  onPress: () => void;
}

export function DoubtedVisitCard({ info, onPress }: Props) {
  // The defaults keep the word undefined out of the joined texts. The seconds get none, since an
  // empty visit_sec leaves out the brackets altogether.
  const { visit_day = '', visit_weekday = '', visit_period = '', visit_sec } = info;
  // Both must hold: a doubted visit shows no mark to a user who is not a manager.
  const isDoubted = isYes(info.is_unusual) && sessionInfo.app.isManager;
  return (
    <VisitLinkCard title={info.comp_name} onPress={onPress}>
      <Text style={styles.text}>{info.comp_id}</Text>
      <View style={styles.visit}>
        <VisitPicture images={info.comp_images} size={72} />
        <View style={styles.texts}>
          <Text style={styles.text}>{`${visit_day} ${visit_weekday}`}</Text>
          <View style={styles.line}>
            <Text style={[styles.text, styles.period]}>
              {isEmpty(visit_sec) ? visit_period : `${visit_period} (${visit_sec})`}
            </Text>
            {isDoubted && <Text style={styles.doubted}>疑似异常</Text>}
          </View>
          <Text style={styles.text}>{`销售：${info.bd_name ?? ''}`}</Text>
        </View>
      </View>
    </VisitLinkCard>
  );
}

const styles = StyleSheet.create({
  visit: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', gap: 8 },
  text: { fontSize: 12, color: colors.darkGrey },
  period: { flex: 1 },
  doubted: { fontSize: 12, color: colors.red },
});

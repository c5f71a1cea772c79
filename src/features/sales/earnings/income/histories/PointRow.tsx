import { StyleSheet, Text } from 'react-native';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import type { PointRecord } from '../records';

/** What has brought points, and when. */
export const PointRow = ({ record }: { record: PointRecord }) => {
  const { title, title_desc, item_desc, date, value } = record;
  return (
    <RecordRow
      name={
        <>
          {title}
          {!isEmpty(title_desc) && <Text style={styles.desc}>{`  ${title_desc}`}</Text>}
        </>
      }
      note={[item_desc, date].filter(line => !isEmpty(line)).join('\n')}
      amount={value}
    />
  );
};

const styles = StyleSheet.create({ desc: { fontSize: 12, fontWeight: 'normal', color: colors.darkGrey } });

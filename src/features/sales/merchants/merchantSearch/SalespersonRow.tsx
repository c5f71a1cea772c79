import { StyleSheet } from 'react-native';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { ShadowCard } from '../../blocks/ShadowCard';
import { compassParams, salespersonParams } from '../../blocks/salespeople/salespersonPages';
import { TeamFigureItem } from '../../blocks/salespeople/TeamFigureItem';
import type { FoundSalesperson } from './shared/operations';

/** A salesperson with the figures of his day; the amount of his orders opens his compass. */
export function SalespersonRow({ info }: { info: FoundSalesperson }) {
  const { goPage } = usePageMoves();
  return (
    <ShadowCard style={styles.frame}>
      <TeamFigureItem
        info={{ ...info, isOrg: 1 }}
        showProgress={false}
        onClick={() => goPage('SaleDetail', salespersonParams(info))}
        amoutClick={() => goPage('ViewCompass', compassParams(info))}
      />
    </ShadowCard>
  );
}

const styles = StyleSheet.create({ frame: { marginHorizontal: 10 } });

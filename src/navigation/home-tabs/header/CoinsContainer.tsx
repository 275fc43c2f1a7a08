/*
 * Shows the child's gold and silver counts side by side, or nothing as long as the wins summary
 * holds no coins. The list is looked up by name, so its order does not matter and other names are
 * not shown. Locked gold has a lock in place of its count, and its spoken label says so too.
 */
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import type { StudentRecord } from '../../../constants/records';
import { useResource } from '../../../hooks/useResource';
import { pictures } from '../../../img/pictures';
import { useTheme } from '../../../theme/useTheme';
import { arrToObj } from '../../../utils/lists';
import { numFormatter } from '../../../utils/numbers';
import { Coin } from './Coin';

/** What the child has in its coin bank, once the wins tab has asked for it. */
export function CoinsContainer({ student }: { student: Pick<StudentRecord, 'id'> }) {
  const { LAYOUT, CLRS } = useTheme();
  // This read asks for nothing itself, so data may be missing for as long as no other part has
  // loaded it.
  const { data } = useResource('winsSummary', student.id, { reads: 'never' });
  const coins = data?.coins ?? [];
  // Covers a summary that is not there yet as well as an empty one. The hooks stand above this
  // return, as they must run at every render.
  if (coins.length === 0) return null;

  // Either may be missing: a list with just 5 gold leaves silver undefined, and its pill then
  // shows the formatted 0.
  const { gold, silver } = arrToObj(coins, 'name');
  const goldCount = numFormatter(gold?.count ?? 0);
  const silverCount = numFormatter(silver?.count ?? 0);
  return (
    <View style={[styles.row, { gap: 0.5 * LAYOUT.GUTTER }]}>
      <Coin
        picture={pictures.gold_coin}
        label="Gold Coin"
        aria-label={gold?.locked ? 'Gold coins, locked' : `${goldCount} gold coins`}
        background="YELLOW_1"
      >
        {gold?.locked ? (
          <RemoteImage
            {...pictures.system_icon_lock}
            width={LAYOUT.GUTTER}
            height={LAYOUT.GUTTER}
            tintColor={CLRS.YELLOW_6}
          />
        ) : (
          <Text renderAs="cta2" color="YELLOW_6">
            {goldCount}
          </Text>
        )}
      </Coin>
      <Coin
        picture={pictures.silver_coin}
        label="Silver Coin"
        aria-label={`${silverCount} silver coins`}
        background="GREY_1"
      >
        <Text renderAs="cta2" opacity={0.75}>
          {silverCount}
        </Text>
      </Coin>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });

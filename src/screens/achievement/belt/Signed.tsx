/*
 * Sets the signature above three small lines, with the seal at the other end of the row. Each line
 * is its own React key, so name, title and date must differ from one another.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { SVGImage } from '../../../components/SVGImage';
import { CERTIFICATE_SIGNATORY_NAME, CERTIFICATE_SIGNATORY_TITLE } from '../../../constants/config';
import { COLORS } from '../../../theme/colors';
import { Emblem, Signature } from './drawings';

/** The foot of a certificate: who vouches for it since when, and the seal. */
export const Signed = ({ achievedOn }: { achievedOn: string }) => (
  <View style={styles.row}>
    <View>
      <SVGImage SVGComponent={Signature} fill="none" />
      {[CERTIFICATE_SIGNATORY_NAME, CERTIFICATE_SIGNATORY_TITLE, achievedOn].map((line) => (
        <Text key={line} size="small" color={COLORS.GRAY_LIGHT}>
          {line}
        </Text>
      ))}
    </View>
    <SVGImage SVGComponent={Emblem} fill="none" />
  </View>
);

/**
 * Aligning at the end puts the seal's foot level with the date, though the two sides differ in
 * height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
});

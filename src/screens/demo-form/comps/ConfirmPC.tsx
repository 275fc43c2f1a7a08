/*
 * Asks whether the family has a computer for the class and hands the chosen answer's id to its
 * parent, which holds the value.
 */
import { View } from 'react-native';
import { RadioInput } from '../../../components/inputs/RadioInput';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';

/**
 * `submitStep` and `bookingBody` compare with the id "NO", so a new spelling here has to be made
 * there too.
 */
const ANSWERS = [
  { id: 'YES', label: 'Yes' },
  { id: 'NO', label: 'No' },
];

export const ConfirmPC = ({ hasPC, setHasPC }: { hasPC: string; setHasPC: (answer: string) => void }) => (
  <View>
    <Text renderAs="body2">Do you have a laptop/desktop with webcam, and an internet connection?</Text>
    <Separator heightX={0.5} />
    <View style={{ width: '75%' }}>
      <RadioInput options={ANSWERS} value={hasPC} onChange={setHasPC} numColumns={2} analyticsLabel="pc_status" />
    </View>
  </View>
);

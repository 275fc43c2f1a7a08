import { ActivityIndicator, type ActivityIndicatorProps, View } from 'react-native';

type Props = Omit<ActivityIndicatorProps, 'aria-label'> & { name?: string };

/** Phones offer their spinner to no screen reader: what is waited for stands around it. */
export const NamedSpinner = ({ name = 'Loading', ...spinner }: Props) => (
  <View accessible role="progressbar" aria-label={name}>
    <ActivityIndicator aria-hidden {...spinner} />
  </View>
);

/*
 * Closes the account page with links to the privacy and mission pages, the way to log out, and the
 * version of the app. The two links go out through openURL, whereas Logout opens a modal of the
 * app, which asks before anything ends.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { TextButton } from '../../../components/TextButton';
import { APP_VERSION, CODEPUSH_PATCH_VERSION, TOVALEN_WEBSITE } from '../../../constants/config';
import { useOpenRoute } from '../../../hooks/openRoute';
import { LOGOUT_MODAL } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { openURL } from '../../../utils/urls';

/**
 * A mere divider between the links, hidden from screen readers so that they don't read out the
 * bar.
 */
const Bar = () => (
  <Text renderAs="cta2" color="GREY_4" aria-hidden>
    |
  </Text>
);

export function ProfileFooter() {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  // Shared by the three buttons, spread before the label and the press. The const assertion keeps
  // 'small' and 'GREY_4' as literal types; otherwise they would widen to string.
  const look = { size: 'small', color: 'GREY_4', underline: false } as const;
  return (
    <View style={[styles.centred, { paddingBottom: 1.5 * GUTTER }]}>
      <View style={[styles.row, { gap: GUTTER / 2 }]}>
        <TextButton {...look} label="Privacy" onPress={() => openURL(`${TOVALEN_WEBSITE}/privacy/`)} />
        <Bar />
        <TextButton {...look} label="About us" onPress={() => openURL(`${TOVALEN_WEBSITE}/mission/`)} />
        <Bar />
        <TextButton {...look} label="Logout" onPress={() => open(LOGOUT_MODAL)} />
      </View>
      <Separator heightX={0.5} />
      <Text renderAs="body3" color="GREY_4">{`App version ${APP_VERSION} ${CODEPUSH_PATCH_VERSION}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
});

/*
 * Lays a small button over the lower right corner of a child's avatar and opens the photo selector
 * for that child. Whether a picture URL is stored decides between the icon and spoken label for
 * changing a photo and those for adding one.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../../components/IconButton';
import { StudentAvatar } from '../../../components/StudentAvatar';
import type { StudentRecord } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import { SYSTEM_ICON_EDIT_IMG, SYSTEM_ICON_PLUS_IMG } from '../../../img';
import { PHOTO_SELECTOR_MODAL } from '../../../routes';

/** The child's picture, with the way to a new one. */
export function AvatarWithEdit({ student, size }: { student: StudentRecord; size: number }) {
  const open = useOpenRoute();
  return (
    <View style={{ width: size, height: size }}>
      <StudentAvatar student={student} size={size} />
      <View style={styles.corner}>
        <IconButton
          size="small"
          renderAs="secondary"
          label="Edit Profile Photo"
          aria-label={student.profile_pic_url ? 'Change photo' : 'Add photo'}
          icon={student.profile_pic_url ? SYSTEM_ICON_EDIT_IMG : SYSTEM_ICON_PLUS_IMG}
          onPress={() => open(PHOTO_SELECTOR_MODAL, { studentId: student.id })}
        />
      </View>
    </View>
  );
}

/**
 * The position is relative to the square wrapper, whose size equals the avatar's, so the button
 * stays in the corner at any size.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', right: 0, bottom: 0 } });

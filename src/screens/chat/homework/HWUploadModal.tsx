/*
 * Gets photos of one student's homework and passes them on to the submit sheet. If it isn't clear
 * which student is meant, a list comes first, and a choice there brings up the photo selector. A
 * press on one of the selector's buttons starts to close this sheet, and the picked files wait for
 * that to end before the next sheet opens.
 */
import { useRef, useState } from 'react';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { BottomSheetHeader } from '../../../components/bottom-sheet/BottomSheetHeader';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { FlexView } from '../../../components/FlexView';
import { Separator } from '../../../components/Separator';
import { closeRoute, useOpenRoute } from '../../../hooks/openRoute';
import { useTeacherSpecificPlusStudents } from '../../../hooks/useTeacherSpecificPlusStudents';
import { StudentsList } from '../../../modals/student-selection/StudentsList';
import { type HW_PHOTO_SELECTION_BOTTOMSHEET, HW_SUBMIT_BOTTOMSHEET } from '../../../routes';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { show } from '../../../store/slices/snack';
import { sidesOf } from '../../../utils/chat/channels';
import type { PickedFile } from '../../../utils/chat/homeworkForm';
import { buttonLabels } from '../../../utils/chat/vocabulary';
import { sameId } from '../../../utils/sameId';
import { PhotoSelectorComponent } from '../photos/PhotoSelectorComponent';
import { Banner } from './Banner';

const CLICKS = { capture: buttonLabels.HW_CAMERA_PICKER_CAPTURE, gallery: buttonLabels.HW_CAMERA_PICKER_GALLERY };

/** Asks whose homework it is, if that isn't clear, and for a photo of it. */
function HWUpload({ route, navigation, closeBottomSheet }: BottomSheetProps<typeof HW_PHOTO_SELECTION_BOTTOMSHEET>) {
  const { channelName, studentId } = route.params;
  const { teacherId, parentId } = sidesOf(channelName);
  const students = useTeacherSpecificPlusStudents(
    useAppSelector(({ auth }) => auth.students),
    teacherId,
  );
  // Worked out once, on the first render. A student who matches the route wins, then an only
  // child; with two students and no match it stays undefined and the list shows. With no students
  // at all the list is skipped too, and `sendFile` ends in the error message.
  const [selected, setSelected] = useState(() => {
    const asked = students.find((student) => sameId(student.intel_enrollment_id, studentId));
    return asked ?? (students.length === 1 ? students[0] : undefined);
  });
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const left = useRef<Promise<void>>(undefined);

  const sendError = (message: string) => dispatch(show({ type: 'error', message }));

  /** The sheet leaves while the camera opens, and is gone when the photo comes. */
  const leave = () => {
    // The promise doubles as a mark that closing has begun, so a second press doesn't close the
    // sheet twice. It resolves only after the route has been closed.
    if (left.current) return;
    left.current = new Promise((done) => {
      closeBottomSheet(() => {
        closeRoute(navigation, route.key);
        done();
      });
    });
  };
  const sendFile = async (fileData: PickedFile[]) => {
    // Keeps the submit sheet from opening while this one is still leaving. If `leave` was never
    // called there is nothing to wait for, and it goes straight on.
    await left.current;
    // The list above chooses by `id`, but the submit sheet gets the enrolment's id, the same kind
    // that `studentId` of the route is compared with.
    const enrolment = selected?.intel_enrollment_id;
    if (enrolment) open(HW_SUBMIT_BOTTOMSHEET, { channelName, studentId: enrolment, fileData });
    else sendError('Something went wrong');
  };

  // Choosing sets `selected`, which makes this condition false, so the next render shows the photo
  // selector.
  if (students.length > 1 && !selected)
    return (
      <>
        <BottomSheetHeader title="Whose homework is this?" numberOfLines={10} />
        <Separator heightX={0.5} />
        <FlexView gutterX={1}>
          <StudentsList students={students} onSelect={(id) => setSelected(students.find((one) => one.id === id))} />
        </FlexView>
        <Separator heightX={1.5} />
      </>
    );
  return (
    <PhotoSelectorComponent
      filePrefix={channelName}
      Banner={Banner}
      buttonClickCallback={leave}
      analyticsLabel={CLICKS}
      analyticsParams={{ parentId }}
      sendFile={sendFile}
      sendError={sendError}
    />
  );
}

export const HWUploadModal = withBottomSheet(HWUpload);

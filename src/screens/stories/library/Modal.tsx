/*
 * Opens a bottom sheet and a modal through their routes, from text buttons that also differ in
 * icon, size and colour.
 */
import { TextButton } from '../../../components';
import { RATING_PROMPT_LOCATION } from '../../../constants/feedback';
import { useOpenRoute } from '../../../hooks/openRoute';
import { SEARCH_IMG } from '../../../img';
import { RATE_APP_BSHEET, UPGRADE_MODAL } from '../../../routes';
import { Panel } from '../comps/controls';

export function ModalStories() {
  const open = useOpenRoute();
  // Shared by three of the buttons, so they all open the sheet with the same promptLocation; the
  // modal is opened without params.
  const openSheet = () => open(RATE_APP_BSHEET, { promptLocation: RATING_PROMPT_LOCATION.NUMDOJO });
  return (
    <Panel>
      <TextButton label="Open Bottom Sheet" icon={SEARCH_IMG} onPress={openSheet} />
      <TextButton label="Open Modal" onPress={() => open(UPGRADE_MODAL)} />
      <TextButton label="Open Bottom Sheet" size="medium" onPress={openSheet} />
      <TextButton label="Open Bottom Sheet" color="BLUE_4" onPress={openSheet} />
    </Panel>
  );
}

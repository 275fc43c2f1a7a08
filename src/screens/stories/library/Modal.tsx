import { TextButton } from '../../../components';
import { RATING_PROMPT_LOCATION } from '../../../constants/feedback';
import { RATE_APP_BSHEET, UPGRADE_MODAL } from '../../../constants/routes';
import { useOpenRoute } from '../../../hooks/openRoute';
import { SEARCH_IMG } from '../../../img';
import { Panel } from '../comps/controls';

export function ModalStories() {
  const open = useOpenRoute();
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

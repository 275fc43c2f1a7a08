import { TextButton } from '../../../components';
import { STORIES_SCREENS_SCREEN } from '../../../constants/routes';
import { useOpenRoute } from '../../../hooks/openRoute';
import { Panel } from '../comps/controls';
import { SCREENS } from '../templates/screens';

export function ScreenStories() {
  const open = useOpenRoute();
  return (
    <Panel>
      {Object.entries(SCREENS).map(([screen, { title }]) => (
        <TextButton key={screen} label={title} onPress={() => open(STORIES_SCREENS_SCREEN, { screen })} />
      ))}
    </Panel>
  );
}

/*
 * Lists the entries of SCREENS as buttons; each opens the one stories route with its key as the
 * `screen` param. The cast is needed because Object.entries types keys as plain strings.
 */
import { TextButton } from '../../../components';
import { useOpenRoute } from '../../../hooks/openRoute';
import { STORIES_SCREENS_SCREEN } from '../../../routes';
import { Panel } from '../comps/controls';
import { SCREENS, type ScreenName } from '../templates/screens';

export function ScreenStories() {
  const open = useOpenRoute();
  return (
    <Panel>
      {(Object.entries(SCREENS) as [ScreenName, { title: string }][]).map(([screen, { title }]) => (
        <TextButton key={screen} label={title} onPress={() => open(STORIES_SCREENS_SCREEN, { screen })} />
      ))}
    </Panel>
  );
}

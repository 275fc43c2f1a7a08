/*
 * Shows the parent's referral link as a web page and does what the page asks for. Each message
 * goes through readMessage, and what it doesn't recognise is dropped. A request to close leaves
 * the screen; otherwise the message carries an invitation for the system's share sheet.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { EVENTS, trackDebug, trackEvent } from '../../analytics';
import { FlexView } from '../../components/FlexView';
import { WebViewScreen } from '../../components/screens/WebViewScreen';
import { useInsets } from '../../device/insets';
import { StatusBar } from '../../device/StatusBar';
import { share } from '../../device/share';
import { useCloseRoute } from '../../hooks/openRoute';
import { useParent } from '../../hooks/useParent';
import { useTheme } from '../../theme/useTheme';
import { openURL } from '../../utils/urls';
import { readMessage } from './message';

/** The service's own page, which asks to be closed or to share an invitation. */
export function ParentReferralScreen() {
  const { id: parentId, ref_link } = useParent();
  const { top } = useInsets();
  const { CLRS } = useTheme();
  const close = useCloseRoute();

  // The only way out is on the page.
  useEffect(() => {
    // Without a link no page is rendered, and so nothing could ever ask to be closed.
    if (!ref_link) close();
  }, [ref_link, close]);

  const handleMessage = (said: string) => {
    const message = readMessage(said);
    if (!message) return;
    if (message.type === 'REFERRER_HOME_CLOSED') return close();
    const { text, link } = message;
    // Tracked before the sheet opens, so the event counts attempts and not invitations sent.
    trackEvent(EVENTS.REFERRAL_SHARE_INVITE_OPENED, { refLink: link, parentId });
    // A rejected share is only noted for debugging; the parent stays on the page and sees no
    // error.
    share
      .open({ text: `${text}\n${link}` })
      .catch((error) => trackDebug('Referral share sheet failed', { errorMessage: error?.message }));
  };
  return (
    <FlexView inherit background="WHITE">
      <StatusBar content="light" />
      <View style={{ height: top, backgroundColor: CLRS.REAL_BLACK }} />
      {ref_link && (
        <WebViewScreen title="Invite friends" source={{ uri: ref_link }} onLink={openURL} onMessage={handleMessage} />
      )}
    </FlexView>
  );
}

/*
 * Shows a row of icons for the other ways to sign in. Google and Facebook appear if their kit says
 * at once that it is built in, Apple after an asynchronous answer, and email in every case. A
 * press only reports the channel upwards; asking the kit and sending its token happen in
 * useLoginHook.
 */
import { useEffect, useState } from 'react';
import { Col } from '../../../components/Col';
import { IconButton } from '../../../components/IconButton';
import { Row } from '../../../components/Row';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { signInKits } from '../../../device/signInKits';
import {
  APPLE_LOGIN_LOGO_IMG,
  EMAIL_LOGIN_LOGO_IMG,
  FACEBOOK_LOGIN_LOGO_IMG,
  GOOGLE_LOGIN_LOGO_IMG,
} from '../../../img';
import { SOCIAL, type SocialChannel } from '../social';

/**
 * The order here is the order on the screen. Each channel is also the key into SOCIAL, part of the
 * label and the value that busy is compared with, so as const must keep the names literal.
 */
const OPTIONS = [
  { channel: 'Apple', icon: APPLE_LOGIN_LOGO_IMG, iconTinting: true },
  { channel: 'Google', icon: GOOGLE_LOGIN_LOGO_IMG, iconTinting: false },
  { channel: 'Facebook', icon: FACEBOOK_LOGIN_LOGO_IMG, iconTinting: false },
] as const;

type Props = {
  /** Whose request is under way. */
  busy?: string;
  onPress: (channel: SocialChannel) => void;
  /**
   * Has no busy state, as it opens a screen and sends nothing.
   */
  onEmailPress: () => void;
};

export function SocialAuthOptions({ busy, onPress, onEmailPress }: Props) {
  const hasApple = useAppleSignIn();
  return (
    <>
      <Separator heightX={1.5} />
      <Text renderAs="eyebrow2" color="BLACK_75" align="center">
        OR CONTINUE USING
      </Text>
      <Separator heightX={1} />
      <Row justifyContent="center">
        {OPTIONS.filter(({ channel }) => (channel === 'Apple' ? hasApple : SOCIAL[channel].kit().isBuiltIn)).map(
          ({ channel, ...look }) => (
            <Col key={channel}>
              <IconButton
                {...look}
                renderAs="secondary"
                label={`Login with ${channel}`}
                aria-label={`Login with ${channel}`}
                busy={busy === channel}
                onPress={() => onPress(channel)}
              />
            </Col>
          ),
        )}
        <Col>
          <IconButton
            icon={EMAIL_LOGIN_LOGO_IMG}
            renderAs="secondary"
            label="Login with Email"
            aria-label="Login with Email"
            onPress={onEmailPress}
          />
        </Col>
      </Row>
    </>
  );
}

/**
 * Starts at false, so Apple's icon is missing from the first drawing and joins the front of the
 * row once the kit agrees. If the question itself fails, the icon stays away without a message.
 */
function useAppleSignIn() {
  const [available, setAvailable] = useState(false);
  useEffect(() => {
    signInKits
      .apple()
      .available()
      .then(setAvailable, () => {});
  }, []);
  return available;
}

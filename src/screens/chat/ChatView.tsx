/*
 * Puts one chat on the screen: the bar with the teacher, the messages, the field to write in and,
 * over them, the pictures being viewed. The channel is worked out from the two ids and handed to
 * both the list and the field. A picture gets to the viewer through the function given to
 * OpenImages, which fills the state that also makes everything beneath inert.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Inert } from '../../device/Inert';
import { keyboard } from '../../device/keyboard';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { useZone } from '../../hooks/useZone';
import { useTheme } from '../../theme/useTheme';
import { channelOf } from '../../utils/chat/channels';
import { Background } from './comps/Background';
import { HUD, type TeacherProps } from './comps/HUD';
import { InputView } from './comps/InputView';
import { MessageList } from './comps/MessageList';
import { useFetchMessages } from './history/useFetchMessages';
import { ImageViewer } from './viewer/ImageViewer';
import { OpenImages, type ShownImages } from './viewer/openImages';

type Props = TeacherProps & { parentID: string; teacherId: string };

export function ChatView({ parentID, teacherId, ...teacher }: Props) {
  const channel = channelOf(teacherId, parentID);
  const { messages, fetchMore } = useFetchMessages(channel);
  const { DEVICE_HEIGHT } = useTheme().LAYOUT;
  const keyboardHeight = useKeyboardHeight();
  const zone = useZone();
  const [shown, setShown] = useState<ShownImages>();
  // The keyboard goes first: its height is taken off the View in which the viewer lies as well.
  const showImages = (images: ShownImages) => {
    keyboard.dismiss();
    setShown(images);
  };
  // On a screen 800 high with a keyboard of 300 the chat is 500 high, which keeps the field above
  // the keys.
  return (
    <View style={{ height: DEVICE_HEIGHT - keyboardHeight }}>
      <Inert inert={shown !== undefined}>
        <Background>
          <HUD {...teacher} />
          <OpenImages value={showImages}>
            <MessageList
              // Another one has other days and hours.
              key={zone}
              messages={messages}
              parentID={parentID}
              channelId={channel}
              onEndReached={fetchMore}
            />
          </OpenImages>
          <InputView
            channelName={channel}
            teacherFName={teacher.teacherFName}
            parentId={parentID}
            studentName={teacher.studentName}
            isKeyboardUp={keyboardHeight > 0}
          />
        </Background>
      </Inert>
      {shown && <ImageViewer {...shown} onRequestClose={() => setShown(undefined)} />}
    </View>
  );
}

/*
 * Shows avatars of single people and of group conversations, and the question asked before
 * blocking somebody. The people come with a packed picture, an empty source and an address that
 * leads nowhere, so the cases without a picture are seen too. Conversations are made up on the
 * spot with 1, 3 and 12 members.
 */
import { useState } from 'react';

import { ConversationAvatar } from '@/Components/ConversationAvatar';
import { KivButton } from '@/Components/KivButton';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { ModalConfirmBlock } from '@/Components/ModalConfirmBlock';
import { CONVERSATION_TYPE } from '@/Config/messages';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import type { ConversationRecord } from '@/State/Message';
import { Images, Size, Styles } from '@/Themes';

import { Section } from './Section';

const circle = Styles.circle(Size.width45);
/**
 * Fills in just the type and the members, hence the cast through `unknown`; a component that reads
 * another field of the record gets `undefined`. Ids run downwards from -1, so three members are
 * -1, -2 and -3, unique within a group but repeated between groups.
 */
const createGroup = (count: number) =>
  ({
    conversationType: CONVERSATION_TYPE.GROUP,
    members: Array.from({ length: count }, (_, index) => ({ id: -index - 1, avatar: {}, label: {} })),
  }) as unknown as ConversationRecord;

function BlockQuestion() {
  const [isVisible, setVisible] = useState(false);
  // Serves both as the closing and as the blocking callback, so confirming only hides the
  // question.
  const close = () => setVisible(false);
  return (
    <>
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={() => setVisible(true)}>
        Block somebody
      </KivButton>
      <ModalConfirmBlock isVisible={isVisible} onCloseModal={close} onBlock={close} />
    </>
  );
}

/** Pictures of people and of their conversations. */
export const People = () => (
  <>
    <Section title="One person">
      <MessageAvatar source={Images.logoTav} style={circle} showOnlineStatus />
      <MessageAvatar source="" style={circle} showOnlineStatus />
      <MessageAvatar source="https://nowhere.test/lost.jpeg" style={circle} />
    </Section>
    <Section title="A conversation">
      <ConversationAvatar conversation={createGroup(1)} showOnlineStatus />
      <ConversationAvatar conversation={createGroup(3)} showGroupIcon />
      <ConversationAvatar conversation={createGroup(12)} size={Size.width80} />
    </Section>
    <Section title="Blocking">
      <BlockQuestion />
    </Section>
  </>
);

import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Sticker } from '@/Components/Sticker';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { StickerActions, type StickerRecord } from '@/State/Sticker';

/** The panels of the chat, with emoji, and of the comments; the packs come from the services. */
export function Stickers() {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState('');
  useEffect(() => {
    dispatch(StickerActions.getStickerTypeRequest());
  }, [dispatch]);

  const choose = (sticker: StickerRecord) => setChosen(`Sticker ${sticker.id}`);
  const send = (sticker: StickerRecord) => {
    choose(sticker);
    dispatch(StickerActions.addStickerRecent({ sticker }));
  };
  return (
    <>
      <KivText style={{ padding: 12 }}>{`Chosen: ${chosen}`}</KivText>
      <View style={{ flex: 1 }} testID="chat-stickers">
        <Sticker onChooseSticker={choose} onChooseEmoji={({ value }) => setChosen(value)} />
      </View>
      <View style={{ flex: 1 }} testID="comment-stickers">
        <Sticker onChooseSticker={send} />
      </View>
    </>
  );
}

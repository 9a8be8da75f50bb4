import { KivList } from '@/Components/KivList';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { StickerActions } from '@/State/Sticker';

/** Asks for the packs again, which the start of the app has not got. */
export const MissingPacks = withMemo(() => {
  const dispatch = useAppDispatch();
  const pages = usePages({
    ask: ({ callback }) => dispatch(StickerActions.getStickerTypeRequest({ callback })),
  });
  return <KivList pages={pages} renderItem={() => null} />;
});

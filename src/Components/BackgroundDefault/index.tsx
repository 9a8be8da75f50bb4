import { ArrowStrip } from '@/Components/ArrowStrip';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { BackgroundDefaultSelectors, type PostBackgroundRecord } from '@/State/BackgroundDefault';
import type { DraftBackground } from '@/State/PostDraft';

import { BackgroundItem } from './BackgroundItem';
import { formatDataPost } from './formatDataPost';

const STEP = 200;

type Props = { onPressItem: (background: DraftBackground) => void; selectedUrl?: string | null };

/** The backgrounds that the server offers. */
export const BackgroundDefault = withMemo(({ onPressItem, selectedUrl }: Props) => {
  const listBackgroundDefault = useAppSelector(BackgroundDefaultSelectors.selectListBackgroundDefault);
  return (
    <ArrowStrip<PostBackgroundRecord>
      data={listBackgroundDefault}
      step={STEP}
      renderItem={({ item, index }) => (
        <BackgroundItem
          item={item}
          accessibilityLabel={`${t('create.post.background')} ${index + 1}`}
          isSelected={item.url === selectedUrl}
          onPressItem={() => onPressItem(formatDataPost(item))}
        />
      )}
    />
  );
});

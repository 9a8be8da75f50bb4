/*
 * Builds a menu of two or three entries for a profile picture. The component holds no state: the
 * caller decides whether it is visible, which picture is meant and what each entry does.
 */
import { MenuSheet } from '@/Components/MenuSheet';
import type { ValueOf } from '@/Config/valueOf';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

/**
 * The object and the type below share a name, so one import serves both as value and as type.
 */
export const SELECT_MEDIA_TYPE = { AVATAR: 'AVATAR', COVER: 'COVER' } as const;
export type SELECT_MEDIA_TYPE = ValueOf<typeof SELECT_MEDIA_TYPE>;

type Props = {
  isVisible: boolean;
  type: SELECT_MEDIA_TYPE;
  onCloseModal: () => void;
  /** Left out while there is no picture. */
  onViewImage?: () => void;
  onSelectFromLibrary: () => void;
  onSelectCaptureImage: () => void;
};

/** What the user can do with one of the two pictures of their profile. */
export const SelectMediaOptions = withMemo((props: Props) => {
  const { isVisible, type, onCloseModal, onViewImage, onSelectFromLibrary, onSelectCaptureImage } = props;
  // `type` changes only this wording; the two other entries read the same for both pictures.
  const viewText = type === SELECT_MEDIA_TYPE.AVATAR ? 'user.view.avatar.lower' : 'user.view.cover.lower';
  // Without `onViewImage` the first entry is `false` rather than an object.
  return (
    <MenuSheet
      isVisible={isVisible}
      onCloseModal={onCloseModal}
      entries={[
        !!onViewImage && { text: t(viewText), isAfterHiding: true, onPress: onViewImage },
        {
          text: t('common.select.image.from.photo.library'),
          isAfterHiding: true,
          onPress: onSelectFromLibrary,
        },
        { text: t('common.take.a.photo'), isAfterHiding: true, onPress: onSelectCaptureImage },
      ]}
    />
  );
});

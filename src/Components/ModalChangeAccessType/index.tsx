/*
 * Offers three audiences in a menu sheet and hands the chosen one to the caller. It keeps no
 * choice of its own and does not show which one applies now.
 */
import { MenuSheet } from '@/Components/MenuSheet';
import { ACCESS_TYPE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

type ModalChangeAccessTypeProps = {
  isVisible: boolean;
  /** Called after a choice too. */
  onCloseModal: () => void;
  onChangeAccessType: (accessType: ACCESS_TYPE) => void;
};

/** Asks who may see a post or plan. */
export const ModalChangeAccessType = withMemo((props: ModalChangeAccessTypeProps) => {
  const { isVisible, onCloseModal, onChangeAccessType } = props;
  // Does not set `isAfterHiding`, as the entries of `ModalActionSheet` do, so the sheet is not
  // told to hold the report back until it has gone.
  const entry = (text: string, accessType: ACCESS_TYPE) => ({
    text,
    onPress: () => onChangeAccessType(accessType),
  });
  return (
    <MenuSheet
      isVisible={isVisible}
      onCloseModal={onCloseModal}
      entries={[
        entry(t('common.public'), ACCESS_TYPE.PUBLIC),
        entry(t('common.only.follow.me'), ACCESS_TYPE.FOLLOW),
        entry(t('common.only.me'), ACCESS_TYPE.PRIVATE),
      ]}
      closing={{ text: t('common.cancel'), isDangerous: true }}
    />
  );
});

/*
 * Draws one shared link as a row with the page's picture, the address, the title if there is one,
 * and the sender's name. The text of the message is itself the address: the preview is looked up
 * by it and a press opens it.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { useLinkPreview } from '@/Containers/TabMessage/components/useLinkPreview';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { MessageRecord } from '@/State/Message';
import { TEXT_TYPE } from '@/Themes';
import { getUserInfo } from '@/Utils/currentUser';
import { openBrowser } from '@/Utils/links';

import { useStyles } from '../MessageMedia.styles';

/** An address, what its page says of itself, and who has sent it. */
export const LinkItem = withMemo(({ item }: { item: MessageRecord }) => {
  const { styles, dynamicColors } = useStyles();
  // The preview hook gets a string even if the message has no text. The sender's name is looked up
  // by userId first, and the one in ownerMessage is used where that gives none.
  const { message = '', userId, ownerMessage } = item;
  const { preview } = useLinkPreview(message);
  // An empty text has to fall through to the preview's link, which ?? would not do. The row shows
  // the address in lower case, but a press opens it as it stands, since paths may be
  // case-sensitive.
  const address = message || preview?.link;
  return (
    <ButtonPreventDoubleClick
      accessibilityRole="link"
      ignoreHitSlop
      style={styles.link}
      onPress={() => void openBrowser(address)}
    >
      <View style={styles.linkFrame}>
        <KivImage source={preview?.imageURL} style={styles.linkPicture} />
      </View>
      <View style={styles.linkTexts}>
        <KivText type={TEXT_TYPE.BODY_2} color={dynamicColors.azureRadiance} numberOfLines={1}>
          {address?.toLowerCase()}
        </KivText>
        {!!preview?.title && (
          <KivText type={TEXT_TYPE.BUTTON_2} color={dynamicColors.black} numberOfLines={1}>
            {preview.title}
          </KivText>
        )}
        <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray} numberOfLines={1}>
          {getUserInfo(userId)?.name || ownerMessage?.name}
        </KivText>
      </View>
    </ButtonPreventDoubleClick>
  );
});

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { MessageLinkProps } from '@/Containers/TabMessage/MessageDetail/types';
import { getLinkSource } from './getLinkSource';
import { getGifSize, useMessageLinkLogic } from './MessageLink.logic';
import { useStyles } from './MessageLink.styles';
import { PageCard } from './PageCard';

/** A message that is one web address: a card of its page, or the moving picture itself. */
export const MessageLink = withMemo((props: MessageLinkProps) => {
  const { styles } = useStyles();
  const { errorContainerStyle, onLongPress } = props;
  const { linkData, isLoading, address, isGif, isError, noteLostPicture, open } = useMessageLinkLogic(props);
  const shared = { minScale: 0.95, accessibilityRole: 'link', onLongPress } as const;

  if (isError)
    return (
      <TouchableScale {...shared} style={[styles.card, styles.error, errorContainerStyle]} onPress={open}>
        <KivText type={TEXT_TYPE.BODY_2} color={Colors.gray} style={styles.errorText}>
          {t('common.link.is.not.supported')}
        </KivText>
      </TouchableScale>
    );
  if (isGif)
    return (
      <TouchableScale
        {...shared}
        accessibilityRole="image"
        accessibilityLabel="GIF"
        style={[styles.card, styles.gif]}
      >
        <KivImage
          source={linkData?.imageURL}
          style={getGifSize(linkData?.aspectRatio)}
          onError={noteLostPicture}
        />
      </TouchableScale>
    );
  return (
    <TouchableScale {...shared} style={[styles.card, styles.page]} onPress={open}>
      <PageCard linkData={linkData} loading={isLoading} source={getLinkSource(address)} />
    </TouchableScale>
  );
});

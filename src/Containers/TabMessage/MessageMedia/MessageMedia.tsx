/*
 * Shows the photos, videos and links of one conversation in three tabs. The rows and the requests
 * for more come in as props from the store, and the screen itself holds just the index of the open
 * tab. Each list does its own paging through the request it is given.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { TabPages } from '@/Components/TabPages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { LinkList } from './components/LinkList';
import { MediaList } from './components/MediaList';
import { useStyles } from './MessageMedia.styles';

/** What was shared in a conversation: photos, videos and links. */
export const MessageMedia = withMemo((props: Props) => {
  const { styles } = useStyles();
  const [index, setIndex] = useState(0);
  const { conversationCode } = props.route.params;
  // These are elements and not yet running lists: one mounts when its scene is rendered. The keys
  // must match those of the routes below.
  const lists = {
    image: <MediaList conversationCode={conversationCode} data={props.images} ask={props.getImageRequest} />,
    video: <MediaList conversationCode={conversationCode} data={props.videos} ask={props.getVideoRequest} />,
    link: <LinkList conversationCode={conversationCode} data={props.links} ask={props.getLinkRequest} />,
  };
  // The order here is the order of the tabs, so index 0 opens on the photos. The const assertion
  // keeps the keys narrow enough to index the lists.
  const routes = (['image', 'video', 'link'] as const).map((key) => ({
    key,
    title: t(`parlo.media.title.${key}`),
  }));
  return (
    <View style={styles.screen}>
      <Header title={t('common.photo.video.and.link')} />
      <TabPages
        lazy
        routes={routes}
        index={index}
        onChangeIndex={setIndex}
        renderScene={({ route }) => lists[route.key]}
      />
    </View>
  );
});

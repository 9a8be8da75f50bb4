/*
 * Two pages show media as posts do. `MediaLayouts` goes through fixed sets of pictures and clips,
 * then shows a trimmed player and a preloading one. `VideoFeed` builds a long list in which the
 * list component hands each row a ref, and the row passes it on to its media, so that the list can
 * reach the player inside.
 */
import { useRef } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { KivListSupportPlayVideo } from '@/Components/KivListSupportPlayVideo';
import { KivText } from '@/Components/KivText';
import { MediaLayout } from '@/Components/MediaLayout';
import { VideoPlayerPreload } from '@/Components/VideoPlayerPreload';
import { VideoPlayerTrim, type VideoPlayerTrimHandle } from '@/Components/VideoPlayerTrim';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

import { getClip, landscapes, portraits } from './mediaSamples';

const useStyles = getStylesHook({
  title: { color: Colors.gray, padding: 12 },
  player: { height: 220 },
  post: { paddingBottom: 24, backgroundColor: Colors.white },
});

/**
 * Names are given by position, so reordering the arrays in `mediaSamples` changes which picture
 * each name means.
 */
const [bay, terraces, lanterns, beach, pagoda] = portraits;
const [peak, dawn, skyline, mist] = landscapes;

/**
 * The keys are the titles on the page. `Object.entries` lists integer-like keys first, in rising
 * order, so '2', '4', '5', '6', '7' and '9' come before 'landscape' and the other names, '3, a
 * video' among them. The entry for an unknown size copies a sample and sets both sides to 0,
 * leaving the shared object as it was.
 */
const examples = {
  landscape: [peak],
  portrait: [bay],
  'unknown size': [{ ...lanterns, width: 0, height: 0 }],
  'portrait video': [getClip(0)],
  'landscape video': [getClip(1, true)],
  '2': [terraces, peak],
  '3, a video': [dawn, bay, getClip(2)],
  '4': [peak, lanterns, beach, skyline],
  '5': [bay, dawn, terraces, mist, pagoda],
  '6': [bay, peak, getClip(1), beach, skyline, pagoda],
  '7': [peak, bay, terraces, dawn, lanterns, beach, skyline],
  '9': [...portraits, ...landscapes],
};

const STRETCH = { startTime: 1, duration: 5 };

/** A post's media by their number, and the whole video player. */
export function MediaLayouts() {
  const { styles } = useStyles();
  // The player starts through this handle, not through a prop; a press before the handle is set
  // does nothing.
  const trim = useRef<VideoPlayerTrimHandle>(null);
  return (
    <ScrollView>
      {Object.entries(examples).map(([name, medias]) => (
        <View key={name} testID={`media-${name}`}>
          <KivText style={styles.title}>{name}</KivText>
          <MediaLayout mediaList={medias} />
        </View>
      ))}
      <KivText style={styles.title}>5 seconds of a video</KivText>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.player}
        onPress={() => trim.current?.onPlay()}
      >
        <VideoPlayerTrim ref={trim} uri={getClip(4).url ?? ''} inforTrim={STRETCH} />
      </TouchableOpacity>
      <KivText style={styles.title}>player</KivText>
      <View style={styles.player} testID="player">
        <VideoPlayerPreload uri={getClip(7).url ?? ''} poster={getClip(7).urlBackground} />
      </View>
    </ScrollView>
  );
}

/**
 * One post in three has two pictures, the others a single clip, landscape for odd ids. Post 4
 * pairs `portraits[4]` with `landscapes[0]`, post 5 has a landscape clip and post 6 a portrait
 * one. The divisors 5 and 4 are the lengths of the two arrays and must follow them.
 */
const posts = Array.from({ length: 200 }, (_, id) => ({
  id,
  medias: id % 3 === 1 ? [portraits[id % 5], landscapes[id % 4]] : [getClip(id, id % 2 === 1)],
}));

/** Many posts with videos: the one in view plays. */
export function VideoFeed() {
  const { styles } = useStyles();
  return (
    <KivListSupportPlayVideo
      testID="video-feed"
      autoPlayVideo
      isSupportPreLoadVideo
      data={posts}
      renderItem={({ item }, videoRef) => (
        <View style={styles.post} testID={`post-${item.id}`}>
          <KivText style={styles.title}>{`Post ${item.id}`}</KivText>
          <MediaLayout mediaList={item.medias} videoRef={videoRef} play />
        </View>
      )}
    />
  );
}

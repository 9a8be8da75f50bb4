import { REACTION_LIST } from '@/Constants/reactions';
import { lifecycle } from '@/Device/lifecycle';
import { picture } from '@/Device/picture';
import { getFinalSource } from '@/Utils/mediaSource';

let isDone = false;

/** A phone has the faces in the app; a browser would fetch them while the picker is already open. */
export const preloadFaces = () => {
  if (isDone) return;
  isDone = true;
  const uris = REACTION_LIST.flatMap(({ source }) => {
    const shown = getFinalSource(source);
    return (typeof shown === 'object' && shown.uri) || [];
  });
  if (uris.length > 0) lifecycle.afterInteractions(() => void picture.preload(uris));
};

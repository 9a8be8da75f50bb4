/*
 * Works out the crop frame and the photo's size on screen, remembers where the user has put the
 * photo, and cuts it on demand. Gestures report each placement through ON_PLACE; ON_DONE turns the
 * last one into edit changes, writes a JPEG and hands it to finishPicking.
 */
import { useMemo, useRef, useState } from 'react';

import { picture } from '@/Device/picture';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { Metrics } from '@/Themes';
import { showErrorMessage } from '@/Utils/flashMessage';
import { getAssetUri } from '@/Utils/mediaSource';

import { finishPicking, isOpen } from '../finishPicking';
import { CENTERED, getCropChanges, getImageSizeToShow, type Placement } from './cropArea';
import type { Props } from './CropSingleImage';

export const useCropSingleImageLogic = (props: Props) => {
  const { image, cropRatio } = props.route.params;
  // As wide as the screen, with the ratio read as width by height: 390 wide at a ratio of 1.5
  // gives a height of 260.
  const frame = useMemo(
    () => ({ width: Metrics.screenWidth, height: Metrics.screenWidth / cropRatio }),
    [cropRatio],
  );
  const shown = useMemo(
    () => getImageSizeToShow(frame, image.width / image.height),
    [frame, image.width, image.height],
  );
  // A ref, since a new placement needs no render here. It starts centred, so Done also works on a
  // photo nobody has moved.
  const placement = useRef<Placement>(CENTERED);
  const [isWorking, setWorking] = useState(false);
  const data = useDataToRef({ props, frame, isWorking });

  const handlers = useHandlers({
    ON_PLACE(rest: Placement) {
      placement.current = rest;
    },
    async ON_DONE() {
      const { props: screen, frame: cut, isWorking: isBusy } = data.current;
      // A second press while the file is being written would cut and deliver the photo twice.
      if (isBusy) return;
      const { image: photo } = screen.route.params;
      setWorking(true);
      try {
        const changes = getCropChanges(photo, cut, placement.current);
        const file = await picture.edit(await getAssetUri(photo), changes, { format: 'jpeg', quality: 0.85 });
        // The file's fields come last and win over the photo's; whatever the edit does not return,
        // such as the id, is kept from the original.
        finishPicking(screen, [{ ...photo, ...file }]);
      } catch {
        if (isOpen(screen)) showErrorMessage({ message: t('errors.general') });
      }
      // Reached after success and failure alike, as the catch swallows the error.
      setWorking(false);
    },
  });

  return { image, frame, shown, isWorking, handlers };
};

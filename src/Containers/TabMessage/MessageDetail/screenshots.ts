import { lifecycle } from '@/Device/lifecycle';
import { screenshot } from '@/Device/screenshot';
import { messageService } from '@/State/Message/service';
import { generateUUID } from '@/Utils/ids';

/** Tells the others in the conversation when the user takes a picture of it. */
export const listenForScreenshots = (conversationCode: string) => {
  let stop: (() => void) | undefined;
  let isOver = false;
  const tell = () => {
    if (lifecycle.state() === 'active')
      messageService.addScreenshotMessage({ conversationCode, hash: generateUUID() });
  };
  void screenshot.requestPermission().then((isGranted) => {
    if (isGranted && !isOver) stop = screenshot.listen(tell);
  });
  return () => {
    isOver = true;
    stop?.();
  };
};

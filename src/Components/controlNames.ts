import { LANGUAGE } from '@/Config/language';
import { getLocale } from '@/Locales';

const names = {
  [LANGUAGE.EN]: {
    back: 'Back',
    scrollToTop: 'Scroll to top',
    showControls: 'Show controls',
    play: 'Play',
    pause: 'Pause',
    mute: 'Turn sound off',
    unmute: 'Turn sound on',
    position: 'Position in the video',
    tenSecondsBack: 'Back 10 seconds',
    tenSecondsOn: 'Forward 10 seconds',
  },
  [LANGUAGE.VI]: {
    back: 'Quay lại',
    scrollToTop: 'Lên đầu trang',
    showControls: 'Hiện nút điều khiển',
    play: 'Phát',
    pause: 'Tạm dừng',
    mute: 'Tắt tiếng',
    unmute: 'Bật tiếng',
    position: 'Vị trí trong video',
    tenSecondsBack: 'Lùi 10 giây',
    tenSecondsOn: 'Tiến 10 giây',
  },
};

/** What screen readers call a control that shows no text. */
export const getControlName = (control: keyof (typeof names)[LANGUAGE]) => names[getLocale()][control];

const twoDigits = (value: number) => String(value).padStart(2, '0');

const split = (seconds: number) => [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];

/** Length of a video: "01:05", "01:00:00". */
export const secondToTime = (seconds: number): string => {
  const whole = Math.max(0, Math.round(Number(seconds)));
  if (Number.isNaN(whole)) return '';
  const [hours, ...rest] = split(whole);
  return (hours > 0 ? [hours, ...rest] : rest).map(twoDigits).join(':');
};

/** The time of a running recording: "01:02:05.100". */
export const getTimeCountToShow = (seconds: number) => `${split(seconds).map(twoDigits).join(':')}.100`;

// The package itself builds its player from the browser's audio element, which plain Node lacks.
module.exports = {
  createAudioPlayer: () => ({ currentTime: 0, play() {} }),
  setAudioModeAsync: async () => {},
};

// The player without the parts that run code found in a document; the package has no types for it.
declare module 'lottie-web/build/player/lottie_light' {
  export { default } from 'lottie-web';
}

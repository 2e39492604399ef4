import { setWasmUrl } from '@lottiefiles/dotlottie-react';
import wasm from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';

// Left alone, the browser's player fetches its engine from a public CDN.
setWasmUrl(wasm);

export { default as LottieView } from 'lottie-react-native';

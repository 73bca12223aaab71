import { DotLottieReact, setWasmUrl, type DotLottie } from '@lottiefiles/dotlottie-react';
import { Asset } from 'expo-asset';

import type { AnimationProps } from './types';

// eslint-disable-next-line @typescript-eslint/no-require-imports -- a file, as pictures are
const player = require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm');
// Left alone, the player fetches itself from the internet.
const engine = Asset.fromModule(player).uri;
setWasmUrl(engine);

/** Into the browser's cache, from which the first animation takes it. */
export const fetchEngine = () => fetch(engine).then((answer) => answer.arrayBuffer());

export default function Player({
  document,
  width,
  height,
  loop = false,
  onFinish,
}: AnimationProps) {
  const listen = (playing: DotLottie | null) =>
    playing?.addEventListener('complete', () => onFinish?.());
  return (
    <DotLottieReact
      autoplay
      loop={loop}
      data={JSON.stringify(document)}
      dotLottieRefCallback={listen}
      style={{ width, height }}
    />
  );
}

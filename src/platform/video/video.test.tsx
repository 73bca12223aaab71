import { act, render } from '@testing-library/react-native';

import { freeSound, holdSound } from '../player/audio-mode';
import { BackgroundVideo } from '.';

const mockFilm = { play: jest.fn(), pause: jest.fn() };
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockFilm, VideoView: () => null }));

test('a film rests during a call', () => {
  render(<BackgroundVideo uri="film.mp4" isPlaying />);
  expect(mockFilm.pause).not.toHaveBeenCalled();
  act(() => holdSound('call'));
  expect(mockFilm.pause).toHaveBeenCalledTimes(1);
  act(() => freeSound('call'));
  expect(mockFilm.play).toHaveBeenCalledTimes(2);
});

import { SharedObject } from '../native/expoClasses';

export function playVideo() {
  const players: VideoPlayer[] = [];

  class VideoPlayer extends SharedObject {
    playing = false;
    constructor(readonly source: { uri: string }) {
      super();
      players.push(this);
    }
    play() {
      this.playing = true;
    }
    replace() {}
  }

  return { players, answers: { ExpoVideo: { VideoPlayer } } };
}

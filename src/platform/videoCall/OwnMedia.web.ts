import { drawPicture } from './drawPicture.web';

type Kind = 'audio' | 'video';

/** The camera and microphone of this window, held until `close`. */
export class OwnMedia {
  /** The stream stays the same for the whole call. Only its tracks change. */
  readonly stream = new MediaStream();
  private readonly muted = { audio: false, video: false };
  private isClosed = false;
  private stopDrawing = () => {};

  constructor(private readonly onTrack: (track: MediaStreamTrack) => void) {}

  /** Asks for microphone and camera one by one: without a camera, asking for both would fail as a whole. */
  open() {
    this.ask({ audio: true }).catch(() => console.warn('This window has no microphone'));
    this.ask({ video: { facingMode: 'user' } }).catch(() => this.showDrawing());
  }

  trackOf = (kind: string) => this.stream.getTracks().find((track) => track.kind === kind);

  mute(kind: Kind, muted: boolean) {
    this.muted[kind] = muted;
    const track = this.trackOf(kind);
    if (track) track.enabled = !muted;
  }

  get sends() {
    return { audio: !this.muted.audio, video: !this.muted.video };
  }

  async switchCamera() {
    const cameras = (await navigator.mediaDevices.enumerateDevices()).filter(
      ({ kind }) => kind === 'videoinput',
    );
    const current = this.trackOf('video')?.getSettings().deviceId;
    const next = cameras[(cameras.findIndex(({ deviceId }) => deviceId === current) + 1) % cameras.length];
    if (next && next.deviceId !== current) await this.ask({ video: { deviceId: { exact: next.deviceId } } });
  }

  close() {
    this.isClosed = true;
    this.stopDrawing();
    for (const track of this.stream.getTracks()) track.stop();
  }

  private async ask(wish: MediaStreamConstraints) {
    const [track] = (await navigator.mediaDevices.getUserMedia(wish)).getTracks();
    if (track) this.take(track);
  }

  private showDrawing() {
    if (this.isClosed) return;
    const { track, stop } = drawPicture();
    this.stopDrawing = stop;
    this.take(track);
  }

  private take(track: MediaStreamTrack) {
    // The answer to a permission prompt can come after the call.
    if (this.isClosed) return track.stop();
    const former = this.trackOf(track.kind);
    if (former) {
      former.stop();
      this.stream.removeTrack(former);
    }
    track.enabled = !this.muted[track.kind as Kind];
    this.stream.addTrack(track);
    this.onTrack(track);
  }
}

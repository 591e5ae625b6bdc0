import type { Device } from '../native/Device';

const parameters = { codecs: [], headerExtensions: [], rtcp: {}, encodings: [] };
const SDP = { type: 'offer', sdp: 'v=0' };

/** Plays the connections of voice calls. They carry no sound: the tests look only at the microphone. */
export function playWebRtc(device: Device) {
  const tracks = new Set<string>();
  let lastId = 0;

  return {
    /** How many microphones are open. */
    openMicrophones: () => tracks.size,
    answers: {
      WebRTCModule: {
        requestPermission: () => true,
        getUserMedia(_constraints: unknown, answer: (id: string, tracks: object[]) => void) {
          const id = `microphone ${++lastId}`;
          tracks.add(id);
          device.later(() =>
            answer(id, [{ id, kind: 'audio', enabled: true, remote: false, readyState: 'live' }]),
          );
        },
        mediaStreamTrackRelease: (id: string) => void tracks.delete(id),
        peerConnectionInit: () => true,
        peerConnectionAddTrack: () => ({
          transceiverOrder: 0,
          sender: { id: 'sender' },
          transceiver: {
            sender: { id: 'sender', rtpParameters: parameters },
            receiver: { id: 'receiver', rtpParameters: parameters },
          },
        }),
        peerConnectionCreateOffer: () => ({ sdpInfo: SDP, transceiversInfo: [] }),
        peerConnectionSetLocalDescription(pcId: number) {
          const gathered = { pcId, iceGatheringState: 'complete', sdp: SDP };
          device.emit('peerConnectionIceGatheringChanged', gathered);
          return { sdpInfo: SDP, transceiversInfo: [] };
        },
        peerConnectionSetRemoteDescription: () => ({ sdpInfo: SDP, transceiversInfo: [] }),
      },
    },
  };
}

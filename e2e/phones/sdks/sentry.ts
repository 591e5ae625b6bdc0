export function playSentry() {
  /** The crash reports, as they would leave the phone. */
  const reports: string[] = [];
  return {
    reports,
    answers: {
      RNSentry: {
        initNativeSdk: () => true,
        fetchNativeRelease: () => ({ id: 'played', version: '1', build: '1' }),
        captureEnvelope: (base64: string) => reports.push(Buffer.from(base64, 'base64').toString()) > 0,
      },
    },
  };
}

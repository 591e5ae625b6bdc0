const options = { apiKey: 'played', appId: 'played', projectId: 'played', messagingSenderId: '1' };

export const playFirebaseApp = () => ({
  answers: {
    NativeRNFBTurboApp: {
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options }],
      FIREBASE_RAW_JSON: '{}',
    },
  },
});

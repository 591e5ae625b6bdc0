module.exports = (api) => {
  api.cache(true);
  // The React Compiler spares phones most redraws. In a browser it
  // is off: its longer script would cost more than the redraws.
  return { presets: [['expo/internal/babel-preset', { web: { 'react-compiler': false } }]] };
};

module.exports = (api) => {
  api.cache(true);
  // The compiler spares a phone most redraws. In a browser its longer script would cost more than that.
  return { presets: [['expo/internal/babel-preset', { web: { 'react-compiler': false } }]] };
};

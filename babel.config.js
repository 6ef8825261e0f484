module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Tests run packages as they are.
  plugins: api.env('test') ? [] : ['./config/directImports'],
});

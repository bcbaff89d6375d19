module.exports = (api) => {
  api.cache(true);
  return {
    presets: [["babel-preset-expo", { "react-compiler": false }]],
    // Metro splits at import(); Jest runs plain CommonJS and needs it turned into require().
    env: { test: { plugins: ["@babel/plugin-transform-dynamic-import"] } },
  };
};

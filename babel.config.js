module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === "web");

  return {
    // In the browser animations run on the one thread there is, so the copies of their code that a
    // phone sends to its second thread only make the download larger.
    presets: [
      [
        "babel-preset-expo",
        { "react-compiler": false, web: { worklets: false, reanimated: false } },
      ],
    ],
    plugins: isBrowser ? [["react-native-worklets/plugin", { omitNativeOnlyData: true }]] : [],
    // Metro splits at import(); Jest runs plain CommonJS and needs it turned into require().
    env: { test: { plugins: ["@babel/plugin-transform-dynamic-import"] } },
  };
};

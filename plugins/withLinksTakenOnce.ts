import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withMainActivity,
} from "expo/config-plugins";

/** A restored activity, and one opened from the recent apps, gets the link of its first start again. */
const forgetUsedLink = {
  tag: "forget-used-link",
  anchor: /super\.onCreate\(/,
  offset: 0,
  comment: "    //",
  newSrc: `\
    val isFromRecentApps = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) intent.data = null`,
};

/** A link that reaches an app which is just being restored is reported to nobody: it is asked for later. */
const keepNewLink = {
  tag: "keep-new-link",
  anchor: /^class MainActivity\b/,
  offset: 1,
  comment: "  //",
  newSrc: `\
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`,
};

/** Each app link is carried out once, also when Android has ended the app's process since. */
const withLinksTakenOnce: ConfigPlugin = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const { addImports } = AndroidConfig.CodeMod;
    let contents = addImports(modResults.contents, ["android.content.Intent"], false);
    for (const insertion of [forgetUsedLink, keepNewLink]) {
      contents = CodeGenerator.mergeContents({ src: contents, ...insertion }).contents;
    }
    return { ...rest, modResults: { ...modResults, contents } };
  });

export default withLinksTakenOnce;

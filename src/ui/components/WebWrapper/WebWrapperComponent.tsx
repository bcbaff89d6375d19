/*
 * Shows a web page above a bar of three buttons and keeps the two in step. The page is drawn only
 * once the consent script is known, because that script has to be handed over as its start script.
 * From then on the page reports its state, which sets the buttons and is passed on to the caller.
 * Commands go the other way, from the bar or the caller's ref through one inner ref to the page.
 * Credential and trusted domains are read from the configuration once per mount.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { type Edge, SafeAreaView } from "react-native-safe-area-context";
import { getOwnDomains } from "@/common/isOwnHost";
import { ConfigValues } from "@/config/ConfigValues";
import { isEnvStaging } from "@/config/environments";
import { getConfigValue } from "@/config/getConfigValue";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";
import {
  WebPage,
  type WebPageHandle,
  type WebPageProps,
  type WebPageState,
} from "@/services/platform/webPage";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { ErrorView } from "../ErrorView";
import { useConsentScript } from "./useConsentScript";
import { WebWrapperButton } from "./WebWrapperButton";

/**
 * The picked props go to the page as they are; the others are handled here.
 */
export interface WebWrapperProps
  extends Pick<
    WebPageProps,
    "uri" | "onMessage" | "allowsInlineMediaPlayback" | "contentInsetAdjustmentBehavior"
  > {
  /**
   * Receives a handle made here, not the page's own, so it is filled even while no page is drawn.
   */
  webViewRef?: Ref<WebPageHandle>;
  /** Runs in each of the airline's pages when it has loaded, in place of the default script. */
  injectedScript?: string;
  /**
   * Called for changes of state only. Progress reports move the bar but don't come here.
   */
  onNavigationStateChange?: (state: WebPageState) => void;
  /**
   * Leaves the bottom safe area inset out; left and right stay.
   */
  disableBottomMargin?: boolean;
}

/**
 * Gives the page a function for sending data to the app. The bridge carries only strings, so the
 * data travel as JSON and the receiver of onMessage has to parse them.
 */
const DEFAULT_SCRIPT = `window.returnData = function (data) {
  window.ReactNativeWebView.postMessage(JSON.stringify(data));
};`;

const createStyles = ({ colors: { background, border } }: StyleContext) =>
  StyleSheet.create({
    body: { flex: 1, width: "100%", backgroundColor: background.primary },
    page: { flex: 1, width: "100%" },
    bar: { flexDirection: "row", borderTopWidth: 1, borderColor: border.tertiary },
  });

/**
 * A user without a password, or the reverse, counts as no credential at all.
 */
const getCredential = () => {
  const username = getConfigValue(ConfigValues.BASIC_AUTH_USER);
  const password = getConfigValue(ConfigValues.BASIC_AUTH_PASSWORD);
  return username && password ? { username, password } : undefined;
};

const WEBSITE_ADDRESSES = [ConfigValues.WEBSITE_HOST, ConfigValues.BASE_URL, ConfigValues.LINK_OCI];

const getHosts = (address: string) => (URL.canParse(address) ? [new URL(address).hostname] : []);

/** The airline's own domains and the hosts that the configuration names for its website. */
const getTrustedDomains = (): string[] => [
  ...getOwnDomains(),
  ...WEBSITE_ADDRESSES.flatMap((key) => getHosts(getConfigValue(key))),
];

/** A web page inside a screen, with a bar for going back, reloading and going forward. */
export const WebWrapperComponent = ({
  uri,
  webViewRef,
  injectedScript = DEFAULT_SCRIPT,
  onNavigationStateChange,
  disableBottomMargin,
  ...pageProps
}: WebWrapperProps) => {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Null until the consent script is there and the page is mounted, hence the optional calls
  // below.
  const page = useRef<WebPageHandle>(null);
  // Passing the function itself makes React call it on the first render only. The page thus gets
  // the same object each time, and a later change of configuration shows only after a new mount.
  const [credential] = useState(getCredential);
  const [trustedDomains] = useState(getTrustedDomains);
  // Nothing can be pressed until the page has reported for the first time.
  const [state, setState] = useState({ canGoBack: false, canGoForward: false, isLoaded: false });
  const consentScript = useConsentScript();

  // Each call looks the page up anew, so a handle that the caller keeps also works after another
  // address has replaced the page. Before there is a page, calls do nothing.
  useImperativeHandle(webViewRef, () => ({
    goBack: () => page.current?.goBack(),
    goForward: () => page.current?.goForward(),
    reload: () => page.current?.reload(),
    injectJavaScript: (script) => page.current?.injectJavaScript(script),
  }));

  // Serves both state and progress reports, so reloading is possible again as soon as either says
  // that loading is over.
  const updateBar = ({ canGoBack, canGoForward, loading }: WebPageState) =>
    setState({ canGoBack, canGoForward, isLoaded: !loading });

  const followState = (newState: WebPageState) => {
    updateBar(newState);
    onNavigationStateChange?.(newState);
  };

  const edges: Edge[] = ["left", "right"];
  // The address is the page's key: a new one mounts a fresh page with its own history instead of
  // steering the old one. The caller's props are spread first, so they can't override those set
  // here.
  return (
    <SafeAreaView edges={disableBottomMargin ? edges : [...edges, "bottom"]} style={styles.body}>
      <View style={styles.page}>
        {consentScript !== undefined && (
          <WebPage
            {...pageProps}
            key={uri}
            ref={page}
            uri={uri}
            ownDomains={trustedDomains}
            credential={credential}
            startScript={consentScript}
            endScript={injectedScript}
            isInspectable={isEnvStaging()}
            onStateChange={followState}
            onProgress={updateBar}
            renderFailure={(retry) => (
              <ErrorView errorCode={QueryWithExtensionsErrorCode.Timeout} onTryAgain={retry} />
            )}
          />
        )}
      </View>
      <View style={styles.bar}>
        <WebWrapperButton
          name="ChevronLeftOutline"
          accessibilityLabel={t("accessibility:web_page.back")}
          disabled={!state.canGoBack}
          onPress={() => page.current?.goBack()}
        />
        <WebWrapperButton
          name="ArrowRotate"
          accessibilityLabel={t("accessibility:web_page.reload")}
          disabled={!state.isLoaded}
          onPress={() => page.current?.reload()}
        />
        <WebWrapperButton
          name="ChevronRightOutline"
          accessibilityLabel={t("accessibility:web_page.forward")}
          disabled={!state.canGoForward}
          onPress={() => page.current?.goForward()}
        />
      </View>
    </SafeAreaView>
  );
};

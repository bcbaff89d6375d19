import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { useContext } from "react";
import { isKeyOfObject } from "@/common/objects";
import { fetchRemoteConfigValues } from "@/config/fetchRemoteConfigValues";
import { getScheme } from "@/services/platform/links";
import { ErrorView } from "@/ui/components/ErrorView";
import { WebWrapperComponent } from "@/ui/components/WebWrapper";
import { Link } from "../links/Link";
import { useLinks } from "../links/useLinks";

interface LinkedPageProps {
  /** A key of `Link`, or an absolute address. */
  url: string;
}

/** A web page; while its address isn't configured, an error whose retry asks for the configuration. */
export const LinkedPage = ({ url }: LinkedPageProps) => {
  const links = useLinks();
  const hasTabBarBelow = useContext(BottomTabBarHeightContext) !== undefined;
  const address = isKeyOfObject(Link, url) ? links[url] : url;

  return ["http", "https"].includes(getScheme(address)) ? (
    <WebWrapperComponent uri={address} disableBottomMargin={hasTabBarBelow} />
  ) : (
    <ErrorView onTryAgain={fetchRemoteConfigValues} />
  );
};

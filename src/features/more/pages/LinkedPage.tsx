import { useState } from "react";
import { isKeyOfObject } from "@/common/objects";
import { getScheme } from "@/services/platform/links";
import { ErrorView } from "@/ui/components/ErrorView";
import { WebWrapperComponent, type WebWrapperProps } from "@/ui/components/WebWrapper";
import { Link } from "../links/Link";
import { useLinks } from "../links/useLinks";

interface LinkedPageProps extends Pick<WebWrapperProps, "disableBottomMargin"> {
  /** A key of `Link`, or an absolute address. */
  url: string;
}

const PageOrError = ({
  url,
  onTryAgain,
  ...wrapperProps
}: LinkedPageProps & { onTryAgain: () => void }) => {
  const links = useLinks();
  const address = isKeyOfObject(Link, url) ? links[url] : url;

  return ["http", "https"].includes(getScheme(address)) ? (
    <WebWrapperComponent {...wrapperProps} uri={address} />
  ) : (
    <ErrorView onTryAgain={onTryAgain} />
  );
};

/** A web page; while its address isn't configured, an error whose retry reads the configuration anew. */
export const LinkedPage = (props: LinkedPageProps) => {
  const [attempt, setAttempt] = useState(0);
  return <PageOrError key={attempt} {...props} onTryAgain={() => setAttempt(attempt + 1)} />;
};

/*
 * Loads the same website page twice in the app's web wrapper, once from this page's origin and
 * once from a foreign host, and prints what each has sent.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { getSimpleLanguageCode } from "@/i18n/languages";
import { useGetCurrentLanguage } from "@/i18n/useGetCurrentLanguage";
import { Text } from "@/ui/components/Text";
import { WebWrapperComponent } from "@/ui/components/WebWrapper";
import { Specimen } from "../Specimen";

const styles = StyleSheet.create({ screen: { height: 640 } });

const Page = ({ name, uri }: { name: string; uri: string }) => {
  // Holds the latest message, as each new one replaces the last; it is empty until one arrives.
  const [heard, setHeard] = useState("");

  return (
    <>
      <View style={styles.screen} testID={name}>
        <WebWrapperComponent uri={uri} onMessage={setHeard} />
      </View>
      <Text testID={`${name}_heard`}>{heard}</Text>
    </>
  );
};

export const WebPages = () => {
  const language = getSimpleLanguageCode(useGetCurrentLanguage());
  // Protocol and port are kept for the foreign page, so the same server answers while the host
  // differs. That needs this page to be opened under another name, such as localhost.
  const { protocol, port, origin } = window.location;
  const path = `/website/${language === "de" ? "de" : "eu"}`;
  return (
    <>
      <Specimen state="a page of the airline's website, and what it has sent">
        <Page name="own" uri={origin + path} />
      </Specimen>
      <Specimen state="the same page on a foreign host">
        <Page name="foreign" uri={`${protocol}//127.0.0.1:${port}${path}`} />
      </Specimen>
    </>
  );
};

/*
 * Lays out illustrations in groups, by the part of the app named in each title. Those in the first
 * three groups are placed by hand, while the tab icons are taken from whatever their module
 * exports and are all given the same size and colour.
 */
import type { ComponentType } from "react";
import { View } from "react-native";
import { Primitives } from "@/ui/design-system/tokens";
import AppleWalletDe from "@/ui/illustrations/AppleWalletDe";
import AppleWalletEn from "@/ui/illustrations/AppleWalletEn";
import EmptyFlightSearch from "@/ui/illustrations/EmptyFlightSearch";
import { ExclamationMark } from "@/ui/illustrations/ExclamationMark";
import { FindABooking } from "@/ui/illustrations/FindABooking";
import { ForceUpdateIllustration } from "@/ui/illustrations/ForceUpdateIllustration";
import FullLogo from "@/ui/illustrations/FullLogo";
import GoogleWalletDe from "@/ui/illustrations/GoogleWalletDe";
import GoogleWalletEn from "@/ui/illustrations/GoogleWalletEn";
import { NoNetwork } from "@/ui/illustrations/NoNetwork";
import * as tabIcons from "@/ui/illustrations/tabIcons";
import { Specimen } from "../Specimen";

const row = { flexDirection: "row", flexWrap: "wrap", gap: 16, alignItems: "center" } as const;
/**
 * A 24 by 24 view box drawn at 24 by 24 keeps the paths at their own scale. The fill is none here,
 * as the colour comes with pathProps instead.
 */
const svgProps = { width: 24, height: 24, viewBox: "0 0 24 24", fill: "none" };
/**
 * Each runtime export of the module has to be a component that takes TabIconProps; the annotation
 * makes the type check fail if another kind of value is exported there. Types such as TabIconProps
 * are gone at run time and add no entry.
 */
const icons: [string, ComponentType<tabIcons.TabIconProps>][] = Object.entries(tabIcons);

export const Illustrations = () => (
  <>
    <Specimen state="app shell">
      <View style={row}>
        <ExclamationMark />
        <NoNetwork />
        <ForceUpdateIllustration />
        <FindABooking width={150} height={150} />
      </View>
    </Specimen>
    <Specimen state="flight search">
      <EmptyFlightSearch />
    </Specimen>
    <Specimen state="boarding-pass card">
      <View style={[row, { padding: 16, backgroundColor: Primitives.color.brand.brand3 }]}>
        <FullLogo fill="#FFFFFF" width="100%" height={20} style={{ maxWidth: 100 }} />
        <AppleWalletEn />
        <AppleWalletDe />
        <GoogleWalletEn />
        <GoogleWalletDe />
      </View>
    </Specimen>
    <Specimen state="tab icons">
      <View style={row}>
        {icons.map(([name, TabIcon]) => (
          <TabIcon
            key={name}
            svgProps={svgProps}
            pathProps={{ fill: "#111111", fillRule: "evenodd", clipRule: "evenodd" }}
          />
        ))}
      </View>
    </Specimen>
  </>
);

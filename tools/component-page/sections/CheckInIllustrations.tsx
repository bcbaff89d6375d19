import { View } from "react-native";
import DangerousGoodsIllustration from "@/ui/illustrations/DangerousGoodsIllustration";
import DocumentInsurance from "@/ui/illustrations/DocumentInsurance";
import EntryRegulationsIllustration from "@/ui/illustrations/EntryRegulationsIllustration";
import OnlineCheckInFailed from "@/ui/illustrations/OnlineCheckInFailed";
import OnlineCheckInNeutral from "@/ui/illustrations/OnlineCheckInNeutral";
import OnlineCheckInSuccess from "@/ui/illustrations/OnlineCheckInSuccess";
import PassengerSelectionIllustration from "@/ui/illustrations/PassengerSelectionIllustration";
import PaxSelectionIllustration from "@/ui/illustrations/PaxSelectionIllustration";
import { Specimen } from "../Specimen";

const row = { flexDirection: "row", flexWrap: "wrap", gap: 16 } as const;

export const CheckInIllustrations = () => (
  <>
    <Specimen state="steps">
      <View style={row}>
        <PassengerSelectionIllustration />
        <PaxSelectionIllustration />
        <DangerousGoodsIllustration />
        <EntryRegulationsIllustration />
        <DocumentInsurance />
      </View>
    </Specimen>
    <Specimen state="results: checked in, incomplete, failed">
      <View style={row}>
        <OnlineCheckInSuccess />
        <OnlineCheckInNeutral />
        <OnlineCheckInFailed />
      </View>
    </Specimen>
  </>
);

/*
 * Lays out the check-in illustrations side by side, so that differences in size, colour and style
 * catch the eye. They stand in four groups: steps, documents, contacts and addresses, and results.
 * Apart from the second PassportIcon they are drawn without props, so what shows is each one's own
 * default. There is no state and no list: a new illustration has to be imported and placed in a
 * group by hand.
 */
import { View } from "react-native";
import AddTravelDocumentEntryIllustration from "@/ui/illustrations/AddTravelDocumentEntryIllustration";
import AddTravelDocumentManualIllustration from "@/ui/illustrations/AddTravelDocumentManualIllustration";
import CruiseSVG from "@/ui/illustrations/CruiseSVG";
import DangerousGoodsIllustration from "@/ui/illustrations/DangerousGoodsIllustration";
import DocumentInsurance from "@/ui/illustrations/DocumentInsurance";
import EmergencyContactIllustration from "@/ui/illustrations/EmergencyContactIllustration";
import EntryRegulationsIllustration from "@/ui/illustrations/EntryRegulationsIllustration";
import NoEmergencyContact from "@/ui/illustrations/NoEmergencyContact";
import OnlineCheckInFailed from "@/ui/illustrations/OnlineCheckInFailed";
import OnlineCheckInNeutral from "@/ui/illustrations/OnlineCheckInNeutral";
import OnlineCheckInSuccess from "@/ui/illustrations/OnlineCheckInSuccess";
import PassengerSelectionIllustration from "@/ui/illustrations/PassengerSelectionIllustration";
import PassportIcon from "@/ui/illustrations/PassportIcon";
import PaxSelectionIllustration from "@/ui/illustrations/PaxSelectionIllustration";
import RegulatoryAddressCarIllustration from "@/ui/illustrations/RegulatoryAddressCarIllustration";
import RegulatoryAddressResidenceIllustration from "@/ui/illustrations/RegulatoryAddressResidenceIllustration";
import TravelReasonAddress from "@/ui/illustrations/TravelReasonAddress";
import TravelReasonCruise from "@/ui/illustrations/TravelReasonCruise";
import TravelReasonFinalDestination from "@/ui/illustrations/TravelReasonFinalDestination";
import TravelReasonMotorhome from "@/ui/illustrations/TravelReasonMotorhome";
import TsaPreCheckIllustration from "@/ui/illustrations/TsaPreCheckIllustration";
import { Specimen } from "../Specimen";

/**
 * Lets a group wider than the window go on in the next line, since the page scrolls only
 * downwards. "as const" keeps the values literal, as a View's style type demands.
 */
const row = { flexDirection: "row", flexWrap: "wrap", gap: 16 } as const;

/**
 * The name of this export is also the section's heading, its link and the value for
 * ?section=CheckInIllustrations, so renaming it changes all three. Another export from here would
 * become a section of its own. PassportIcon appears twice to set its defaults beside a size of 16
 * by 16 and a given fill. The results keep the order their label states: success, neutral, failed.
 */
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
    <Specimen state="documents">
      <View style={row}>
        <AddTravelDocumentEntryIllustration />
        <AddTravelDocumentManualIllustration />
        <TsaPreCheckIllustration />
        <PassportIcon />
        <PassportIcon width={16} height={16} fill="#006BAC" />
      </View>
    </Specimen>
    <Specimen state="contacts and addresses">
      <View style={row}>
        <EmergencyContactIllustration />
        <NoEmergencyContact />
        <TravelReasonAddress />
        <TravelReasonFinalDestination />
        <TravelReasonCruise />
        <TravelReasonMotorhome />
        <RegulatoryAddressResidenceIllustration />
        <RegulatoryAddressCarIllustration />
        <CruiseSVG />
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

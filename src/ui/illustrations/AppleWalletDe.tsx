/*
 * Draws the AppleWallet badge with the "de" words and passes its props on.
 */
import type { SvgProps } from "react-native-svg";
import { AppleWallet } from "./walletBadges/AppleWallet";
import { addToWords } from "./walletBadges/addToWords";

const AppleWalletDe = (props: SvgProps) => <AppleWallet words={addToWords.de} {...props} />;

export default AppleWalletDe;

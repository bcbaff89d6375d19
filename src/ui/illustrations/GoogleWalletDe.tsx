/*
 * Draws the GoogleWallet badge with the "de" words and passes its props on.
 */
import type { SvgProps } from "react-native-svg";
import { addToWords } from "./walletBadges/addToWords";
import { GoogleWallet } from "./walletBadges/GoogleWallet";

const GoogleWalletDe = (props: SvgProps) => <GoogleWallet words={addToWords.de} {...props} />;

export default GoogleWalletDe;

/*
 * Draws the GoogleWallet badge with the "en" words and passes its props on.
 */
import type { SvgProps } from "react-native-svg";
import { addToWords } from "./walletBadges/addToWords";
import { GoogleWallet } from "./walletBadges/GoogleWallet";

const GoogleWalletEn = (props: SvgProps) => <GoogleWallet words={addToWords.en} {...props} />;

export default GoogleWalletEn;

/*
 * Draws the AppleWallet badge with the "en" words and passes its props on.
 */
import type { SvgProps } from "react-native-svg";
import { AppleWallet } from "./walletBadges/AppleWallet";
import { addToWords } from "./walletBadges/addToWords";

const AppleWalletEn = (props: SvgProps) => <AppleWallet words={addToWords.en} {...props} />;

export default AppleWalletEn;

export {
  addPasses,
  addToWallet,
  canAddPasses,
  hasPass,
  removePass,
} from "@/services/platform/wallet";
export { useCanAddPasses } from "./useCanAddPasses";
export { useHandleAddPassResult } from "./useHandleAddPassResult";
export { WalletButtonWrapper } from "./WalletButtonWrapper";

export const PassportScanScreen = () => null;

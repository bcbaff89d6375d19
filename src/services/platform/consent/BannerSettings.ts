/** How the consent layers look. */
export interface BannerSettings {
  /**
   * Colours are given as hex strings, fonts by name, and no field may be left out.
   */
  generalStyleSettings: {
    layerBackgroundColorHex: string;
    layerBackgroundSecondaryColorHex: string;
    tabColorHex: string;
    linkColorHex: string;
    textColorHex: string;
    font: { regularFont: string; boldFont: string; fontSize: number };
  };
  /**
   * Required too, so the close button is always an explicit choice.
   */
  secondLayerStyleSettings: { showCloseButton: boolean };
}

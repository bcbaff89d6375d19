export interface Size {
  width: number;
  height: number;
}

/** Enough for the marks of a passport that doesn't fill the scan area; more only takes longer. */
export const PICTURE_WIDTH = 1000;

/**
 * The part of the camera's picture that lies in the scan area. The view shows as much of the picture's
 * middle as it takes to fill it.
 */
export const getScanRectangle = (picture: Size, view: Size, scanArea: Size) => {
  const scale = Math.max(view.width / picture.width, view.height / picture.height);
  const width = Math.round((view.width * scanArea.width) / scale);
  const height = Math.round((view.height * scanArea.height) / scale);
  return {
    originX: Math.round((picture.width - width) / 2),
    originY: Math.round((picture.height - height) / 2),
    width,
    height,
  };
};

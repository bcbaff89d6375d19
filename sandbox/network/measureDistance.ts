/**
 * Computes the great-circle distance between two points in degrees with the haversine formula,
 * taking the earth for a sphere.
 */
interface Position {
  latitude: number;
  longitude: number;
}

const EARTH_RADIUS = 6371;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** In kilometres, over the earth's surface. */
export const measureDistance = (from: Position, to: Position) => {
  const latitudes = toRadians(to.latitude - from.latitude);
  const longitudes = toRadians(to.longitude - from.longitude);
  // Runs from 0 for equal points to 1 for opposite ones; a quarter of the equator gives 0.5, about
  // 10,008 km.
  const chord =
    Math.sin(latitudes / 2) ** 2 +
    Math.cos(toRadians(from.latitude)) *
      Math.cos(toRadians(to.latitude)) *
      Math.sin(longitudes / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(chord));
};

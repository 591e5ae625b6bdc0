/** A close view of one place, with a marker on it. */
export interface PlaceMapProps {
  latitude: number;
  longitude: number;
  /** What a screen reader calls the map. */
  label: string;
}

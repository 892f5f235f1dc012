import type { ReactElement, ReactNode, Ref } from 'react';

import type { Position } from '../location';

/** A middle, and how many degrees around it are in sight. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapHandle {
  /** At once, without drawing any component again: it may be called for every frame. */
  show: (region: Region) => void;
}

export interface MapMarker {
  id: number;
  position: Position;
  label: string;
  /** Stands on the position with the middle of its lower edge. */
  content: ReactElement;
  isOnTop: boolean;
  onPress: () => void;
}

export interface MapPalette {
  land: string;
  water: string;
  stateLine: string;
  countyLine: string;
  text: string;
  fontFamily: string;
  boldFontFamily: string;
}

export interface MapViewProps {
  ref: Ref<MapHandle>;
  label: string;
  /** How much of the map is covered from below; a region lies in the rest. */
  bottomPadding: number;
  markers: MapMarker[];
  /** Where the customer was last found. A phone's map follows her by itself. */
  userPosition?: Position | null;
  /** For a map that we draw ourselves. */
  palette: MapPalette;
  /** Shown where there can be no map. */
  fallback: ReactNode;
  onDrag: () => void;
}

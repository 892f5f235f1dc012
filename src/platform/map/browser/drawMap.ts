import * as Leaflet from 'leaflet';

import type { Position } from '../../location';
import { dropNextPress } from '../../press.web';
import { buildSettings } from '../../settings';
import type { MapPalette, Region } from '../types';

import { STEP_ZOOM } from './outlines';
import { paintOutlines } from './paintOutlines';

interface MapOptions {
  bottomPadding: number;
  palette: MapPalette;
  onDrag: () => void;
}

export type DrawnMap = ReturnType<typeof drawMap>;

/** As far as the outlines reach. */
const EXTENT = Leaflet.latLngBounds([14, -179], [72, -52]);
/** What shows until a region is named. */
const OVERVIEW = { latitude: 38, longitude: -85, latitudeDelta: 26, longitudeDelta: 34 };
const STREET_ZOOM = 18;

/** All that this map needs of the library's style sheet, which would become part of the app's start. */
const STYLES = `
  [data-map] { touch-action: none; cursor: grab; user-select: none; outline-offset: -2px; }
  [data-map] :is(canvas, .leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile) { position: absolute; top: 0; left: 0; }
  [data-map] .leaflet-tile:not(.leaflet-tile-loaded) { visibility: hidden; }
  [data-map] .leaflet-zoom-animated { transform-origin: 0 0; }
  [data-map] button::before { content: none; }`;

/** Makes an element a map that the customer can move and zoom. */
export function drawMap(element: HTMLElement, { bottomPadding, palette, onDrag }: MapOptions) {
  const { MAP_TILES_URL } = buildSettings;
  const canvas = Object.assign(document.createElement('canvas'), { ariaHidden: 'true' });
  const sheet = Object.assign(document.createElement('style'), { textContent: STYLES });
  element.dataset.map = '';
  element.prepend(sheet, canvas);

  const map = Leaflet.map(element, {
    attributionControl: false,
    zoomControl: false,
    // The outlines are painted anew at each size, in place of being stretched.
    zoomAnimation: false,
    zoomSnap: 0,
    minZoom: 4,
    maxZoom: MAP_TILES_URL ? STREET_ZOOM : STEP_ZOOM,
    maxBounds: EXTENT,
    maxBoundsViscosity: 1,
    bounceAtZoomLimits: false,
    trackResize: false,
  });

  function show({ latitude, longitude, longitudeDelta }: Region) {
    const zoom = Math.log2((map.getSize().x / 256) * (360 / longitudeDelta));
    const allowed = Math.max(zoom, map.getMinZoom());
    const middle = map.project([latitude, longitude], allowed).add([0, bottomPadding / 2]);
    map.setView(map.unproject(middle, allowed), allowed, { animate: false });
  }

  const paint = () => {
    const origin = map.getPixelOrigin().add(map.containerPointToLayerPoint([0, 0]));
    paintOutlines(canvas, { origin, size: map.getSize(), zoom: map.getZoom() }, palette);
  };
  // While another screen lies above, the element has no size.
  const sizes = new ResizeObserver(() => element.clientWidth && map.invalidateSize());

  map.on({ move: paint, resize: paint, dragstart: onDrag, dragend: dropNextPress });
  show(OVERVIEW);
  sizes.observe(element);
  if (MAP_TILES_URL) Leaflet.tileLayer(MAP_TILES_URL, { updateWhenIdle: true }).addTo(map);
  // Names that were painted before their font arrived.
  document.fonts.addEventListener('loadingdone', paint);

  return {
    show,
    /** Tells where in the element a position lies, now and after each move, until the returned function is called. */
    follow({ lat, long }: Position, place: (point: Leaflet.Point) => void) {
      const update = () => place(map.latLngToContainerPoint([lat, long]));
      update();
      map.on('move resize', update);
      return () => void map.off('move resize', update);
    },
    remove() {
      document.fonts.removeEventListener('loadingdone', paint);
      sizes.disconnect();
      map.remove();
      canvas.remove();
      sheet.remove();
    },
  };
}

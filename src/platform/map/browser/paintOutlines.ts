/*
 * Paints land, borders, water and town names of one map view onto a canvas. The packed outlines
 * are turned into paths with bounding boxes once, when the module loads; each call then joins only
 * the shapes that touch the view and lets the canvas transform scale them. Names come last, in
 * screen pixels, so that their size doesn't change with the zoom.
 */
import unitedStates from '@/assets/map/unitedStates.json';

import type { MapPalette } from '../types';

import type { Line, Outlines } from './outlines';
import { STEP_ZOOM } from './outlines';

/** In pixels of the whole world at that zoom. */
interface Viewport {
  origin: { x: number; y: number };
  size: { x: number; y: number };
  zoom: number;
}

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/**
 * Undoes the packing, in which each pair after the first is a step from the point before. [10, 20,
 * 5, -3] gives the points (10, 20) and (15, 17), and a box from 10 to 15 across and from 17 to 20
 * down. An empty path's first `lineTo` only sets its start.
 */
function shapeOf(line: Line) {
  const path = new Path2D();
  const box = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  for (let at = 0, x = 0, y = 0; at < line.length; at += 2) {
    x += line[at]!;
    y += line[at + 1]!;
    path.lineTo(x, y);
    box.left = Math.min(box.left, x);
    box.right = Math.max(box.right, x);
    box.top = Math.min(box.top, y);
    box.bottom = Math.max(box.bottom, y);
  }
  return { path, ...box };
}

const outlines = unitedStates as Outlines;
const seas = outlines.seas.map(shapeOf);
const lakes = outlines.lakes.map(shapeOf);
const states = outlines.states.map(shapeOf);
const counties = outlines.counties.map(shapeOf);

function pathWithin(view: Box, shapes: ReturnType<typeof shapeOf>[]) {
  const joined = new Path2D();
  for (const { path, left, top, right, bottom } of shapes) {
    // Two boxes overlap only if they do so on both axes. A shape whose box overlaps the view may
    // still lie outside it, which costs a little work but changes nothing on screen.
    if (left < view.right && right > view.left && top < view.bottom && bottom > view.top)
      joined.addPath(path);
  }
  return joined;
}

const COUNTIES_FROM_ZOOM = 6.5;
/** A name reaches this many pixels into the view from outside. */
const NAME_REACH = 100;

/** Paints what is in sight. It takes so little that a map can cross the country and show land in every frame. */
export function paintOutlines(
  canvas: HTMLCanvasElement,
  { origin, size, zoom }: Viewport,
  palette: MapPalette,
) {
  const density = window.devicePixelRatio;
  const [width, height] = [Math.round(size.x * density), Math.round(size.y * density)];
  // Setting a canvas's size, even to the same value, clears it and resets its context, so this
  // happens only on a real change.
  if (canvas.width !== width || canvas.height !== height) {
    Object.assign(canvas, { width, height });
    Object.assign(canvas.style, { width: `${size.x}px`, height: `${size.y}px` });
  }
  // Screen pixels per outline step: 1 at zoom 13, 0.5 at zoom 12. Dividing by it takes the view's
  // edges from pixels to the units of the outlines.
  const scale = 2 ** (zoom - STEP_ZOOM);
  const view = {
    left: (origin.x - NAME_REACH) / scale,
    top: (origin.y - NAME_REACH) / scale,
    right: (origin.x + size.x + NAME_REACH) / scale,
    bottom: (origin.y + size.y + NAME_REACH) / scale,
  };

  const context = canvas.getContext('2d')!;
  context.resetTransform();
  context.fillStyle = palette.land;
  context.fillRect(0, 0, width, height);
  context.lineJoin = 'round';
  const stroke = (path: Path2D, color: string, pixels: number) => {
    context.strokeStyle = color;
    // The transform scales line widths too. Dividing first keeps a line equally thin at each zoom:
    // 1 pixel at scale 0.5 is 2 steps wide, and is drawn as 1 pixel again.
    context.lineWidth = pixels / scale;
    context.stroke(path);
  };

  context.setTransform(density * scale, 0, 0, density * scale, -origin.x * density, -origin.y * density);
  if (zoom >= COUNTIES_FROM_ZOOM) stroke(pathWithin(view, counties), palette.countyLine, 1);
  stroke(pathWithin(view, states), palette.stateLine, 1.25);
  context.fillStyle = palette.water;
  // Water goes over the lines and hides the parts of borders that run through it. Seas and lakes
  // are filled apart, because under the even-odd rule a lake overlapping a sea in one path would
  // turn back into land.
  context.fill(pathWithin(view, seas), 'evenodd');
  context.fill(pathWithin(view, lakes), 'evenodd');

  context.setTransform(density, 0, 0, density, 0, 0);
  Object.assign(context, { textAlign: 'center', textBaseline: 'middle', lineWidth: 3 });
  Object.assign(context, { fillStyle: palette.text, strokeStyle: palette.land });
  for (const [name, x, y, fromZoom, isLarge] of outlines.towns) {
    if (fromZoom > zoom || x < view.left || x > view.right || y < view.top || y > view.bottom) continue;
    context.font = isLarge ? `13px "${palette.boldFontFamily}"` : `11px "${palette.fontFamily}"`;
    // The outline in the land's color goes under the letters, so that a name stays readable across
    // borders. Drawn second, it would eat into them.
    context.strokeText(name, x * scale - origin.x, y * scale - origin.y);
    context.fillText(name, x * scale - origin.x, y * scale - origin.y);
  }
}

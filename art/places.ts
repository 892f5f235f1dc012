/*
 * Draws a salon's front as SVG text, varied by its name. The name seeds a source of random
 * numbers, which settles the palette, the side of the door, the arches and the awning, and later
 * the leaves of the plants. Small inner functions return the repeated parts, and the picture at
 * the end stacks them from the sky forwards. The numbers are taken in a fixed order, so one more
 * call in between changes the look of existing salons.
 */
import { chance, linear, mix, picture, seedOf } from './drawing';
import { lettering } from './lettering';

/** Wall, woodwork and awning of a salon. */
const FRONTS = [
  ['#e9d8cc', '#53284f', '#b666a9'],
  ['#c98f7c', '#3a2d4a', '#f3e6dc'],
  ['#8d9b8a', '#2f3a36', '#f0e4d4'],
  ['#6c4a66', '#2e1730', '#e8cfc4'],
  ['#d9c3b0', '#6b3f35', '#8a3a5c'],
  ['#f1e8e1', '#41273b', '#c9a063'],
] as const;

/** A salon's front at dusk, light on inside; each name has its own. */
export function salonFront(name: string) {
  const random = chance(seedOf(name));
  // Needs random() to stay below 1: a full 1 would give index 6, past the last of the six rows.
  const [wall, wood, cloth] = FRONTS[Math.floor(random() * FRONTS.length)]!;
  const doorLeft = random() > 0.5;
  const arched = random() > 0.45;
  const hasAwning = random() > 0.4;
  // Door and window swap sides within the same span, 52 to 308. With the door on the left it
  // covers 52 to 108 and the window 118 to 308; otherwise the window ends at 242 and the door
  // starts at 252.
  const [doorX, windowX] = doorLeft ? [52, 118] : [252, 52];
  // The awning hangs from y 78 to 104, so the openings start lower beneath it.
  const top = hasAwning ? 104 : 92;
  // Outline of a window or door from its left side, width and foot. An arch springs 22 below top
  // and rises 26, so with top at 92 it peaks at 88. Under an awning the opening is square,
  // whatever arched says.
  const opening = (x: number, width: number, bottom: number) =>
    arched && !hasAwning
      ? `M${x} ${bottom}V${top + 22}A${width / 2} 26 0 0 1 ${x + width} ${top + 22}V${bottom}Z`
      : `M${x} ${bottom}V${top}H${x + width}V${bottom}Z`;
  // A mirror with a chair before it, centred on x. The window's bars stand halfway between the
  // chairs: with these at 36 and 95, the first bar is at 65.5.
  const chair = (x: number) => `
    <ellipse cx="${x}" cy="134" rx="13" ry="17" fill="#fff6e6" stroke="${wood}" stroke-width="1.6"/>
    <path d="M${x - 10} 176V164Q${x - 10} 157 ${x} 157T${x + 10} 164V176ZM${x - 15} 170H${x - 11}V176H${x + 11}V170H${x + 15}V181H${x - 15}ZM${x - 1.5} 181H${x + 1.5}V188H${x + 8}V191H${x - 8}V188H${x - 1.5}Z" fill="${mix(wood, '#a0522d', 0.25)}"/>`;
  // The glow refers to the gradient with the id lamp in the picture below. That gradient is
  // measured on the circle it fills, so one serves the three lamps.
  const lamp = (x: number) =>
    `<path d="M${x} ${top}V${top + 12}" stroke="${wood}" stroke-width="1"/><circle cx="${x}" cy="${top + 15}" r="3.6" fill="#fffbe8"/><circle cx="${x}" cy="${top + 15}" r="16" fill="url(#lamp)"/>`;
  // Eleven leaves fan out around number 5, which stands upright and tallest, while the outer ones
  // lean 17 to either side. A leaf takes two random numbers, first for height, then for colour.
  const plant = (x: number) => `
    <path d="M${x - 8} 198H${x + 8}L${x + 6} 214H${x - 6}Z" fill="${mix(wood, '#ffffff', 0.15)}"/>
    ${Array.from({ length: 11 }, (_, leaf) => {
      const lean = (leaf - 5) * 3.4;
      const tall = 34 - Math.abs(leaf - 5) * 3 + random() * 6;
      return `<path d="M${x} 200Q${x + lean * 0.3} ${200 - tall * 0.7} ${x + lean} ${200 - tall}Q${x + lean * 0.9 + 3} ${200 - tall * 0.5} ${x} 200Z" fill="${mix('#4f6b4a', '#9db58a', random())}"/>`;
    }).join('')}`;
  // Fourteen stripes share the 284 units under the sign board. Their upper corners shift by 0.6
  // from one to the next, so neighbours still meet while the top ends up narrower than the
  // scalloped hem.
  const stripes = Array.from({ length: 14 }, (_, stripe) => {
    const [x, width] = [38 + (stripe * 284) / 14, 284 / 14];
    return `<path d="M${x + 4 - stripe * 0.6} 78H${x + width + 3.4 - stripe * 0.6}L${x + width} 104A${width / 2} 6 0 0 1 ${x} 104Z" fill="${stripe % 2 ? cloth : mix(cloth, '#ffffff', 0.75)}"/>`;
  }).join('');
  // Later shapes cover earlier ones, so the order matters: lit window, chairs, lamps, then the
  // bars and frame. The awning comes after both openings because its hem, sagging to 110, hides
  // their upper edge at 104.
  return picture(
    360,
    240,
    `
    ${linear('sky', [0, 0], [0, 120], [0, '#cdb9d4'], [1, '#f6dfd3'])}
    ${linear('wall', [0, 0], [360, 240], [0, mix(wall, '#ffffff', 0.2)], [1, mix(wall, '#3a1d33', 0.16)])}
    ${linear('inside', [0, 90], [0, 200], [0, '#ffe9c2'], [0.6, '#f7cf9f'], [1, '#d99e77'])}
    ${linear('street', [0, 208], [0, 240], [0, '#cbbcb9'], [1, '#a99a9c'])}
    <radialGradient id="lamp"><stop stop-color="#fff4c8" stop-opacity=".9"/><stop offset="1" stop-color="#fff4c8" stop-opacity="0"/></radialGradient>
    <rect width="360" height="240" fill="url(#sky)"/>
    <path d="M0 60H24V212H0ZM336 46H360V212H336Z" fill="${mix(wall, '#8a7690', 0.55)}"/>
    <path d="M20 22H340V212H20Z" fill="url(#wall)"/>
    <path d="M16 16H344V24H16Z" fill="${mix(wall, '#ffffff', 0.35)}"/><path d="M20 24H340V27H20Z" fill="#3a1d33" opacity=".14"/>
    <path d="M38 38H322V72H38Z" fill="${wood}"/>
    ${lettering('VELMORA', 180, 47, { height: 16, colour: '#f8e6c8', weight: 0.9, spacing: 6 })}
    <path d="${opening(windowX, 190, 192)}" fill="url(#inside)"/>
    ${chair(windowX + 36)}${chair(windowX + 95)}${chair(windowX + 154)}
    ${hasAwning ? '' : lamp(windowX + 36) + lamp(windowX + 95) + lamp(windowX + 154)}
    <path d="${opening(windowX, 190, 192)}M${windowX + 65.5} ${top}V192M${windowX + 124.5} ${top}V192" fill="none" stroke="${wood}" stroke-width="4"/>
    <path d="M${windowX + 8} 188L${windowX + 70} ${top + 6}H${windowX + 92}L${windowX + 30} 188Z" fill="#fff" opacity=".13"/>
    <path d="M${windowX - 4} 192H${windowX + 194}V198H${windowX - 4}Z" fill="${wood}"/>
    <path d="${opening(doorX, 56, 210)}" fill="${wood}"/>
    <path d="${opening(doorX + 8, 40, 176).replaceAll(`${top}`, `${top + 8}`)}" fill="url(#inside)"/>
    <circle cx="${doorX + (doorLeft ? 48 : 8)}" cy="184" r="2.6" fill="#e8c98f"/>
    ${hasAwning ? stripes : ''}
    <path d="M0 210H360V240H0Z" fill="url(#street)"/><path d="M0 210H360" stroke="#fff" stroke-opacity=".35"/>
    ${plant(doorLeft ? 40 : 326)}${plant(doorLeft ? 322 : 36)}`,
  );
}

/**
 * Turns markup into a tree of strings and elements in one pass over its tags. Unreadable parts are
 * cut out first, then the text between tags is added to the innermost open element, which a stack
 * keeps track of. Entities are decoded after the tags are found, so an escaped bracket can't
 * become a tag.
 */
export interface Element {
  tag: string;
  /** Only links have one. */
  href?: string;
  children: Node[];
}
/**
 * The string '\n' stands for a line break.
 */
export type Node = string | Element;

const BLOCKS = ['div', 'p', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'ul', 'ol', 'li'];
const INLINE = ['a', 'b', 'strong', 'i', 'em', 'u', 's', 'span', 'small'];
/** What stands inside these is no text for the reader. */
const UNREADABLE =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|head|title|svg|iframe|template)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;
/**
 * Quoted values are matched whole, so a > inside them doesn't end the tag.
 */
const TAG = /<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^'">])*)>/gi;
/**
 * The name must come first or follow a blank, which keeps data-href out. The three groups are for
 * double quotes, single quotes and no quotes.
 */
const HREF = /(?:^|\s)href\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/i;

export const isBlock = (node: Node): node is Element => typeof node !== 'string' && BLOCKS.includes(node.tag);

/**
 * Reads the little HTML that editors use in messages and descriptions. Tags beyond the lists above are dropped and
 * their text is kept; of attributes only the address of a link counts.
 */
export function parseHtml(html: string, tags: readonly string[] = [...BLOCKS, ...INLINE]): Node[] {
  const root: Element = { tag: '', children: [] };
  // The last entry is the innermost open element. The root stays at index 0 throughout.
  const open = [root];
  const addText = (text: string) => {
    const siblings = open.at(-1)!.children;
    // Blanks are collapsed before decoding, so a space written as &nbsp; survives. Right after a
    // line break, leading blanks are dropped.
    const line = text.replace(/\s+/g, ' ');
    const shown = siblings.at(-1) === '\n' ? line.trimStart() : line;
    if (shown) siblings.push(decodeEntities(shown));
  };

  const readable = html.replace(UNREADABLE, '');
  let end = 0;
  for (const { index, 0: whole, 1: slash, 2: name = '', 3: attributes = '' } of readable.matchAll(TAG)) {
    addText(readable.slice(end, index));
    end = index + whole.length;
    const tag = name.toLowerCase();
    // Handled before the tag list is consulted, so line breaks work with any list.
    if (tag === 'br') open.at(-1)!.children.push('\n');
    else if (!tags.includes(tag)) continue;
    else if (slash) {
      const from = open.findLastIndex((element) => element.tag === tag);
      // Closing an element closes everything opened inside it: with root, b and i open, a closing
      // b is found at 1 and leaves the root. A stray closing tag gives -1 and is ignored.
      if (from > 0) open.splice(from);
    } else {
      const element: Element = { tag, children: [] };
      const href = tag === 'a' && HREF.exec(attributes);
      if (href) element.href = decodeEntities(href[1] ?? href[2] ?? href[3] ?? '').trim();
      open.at(-1)!.children.push(element);
      open.push(element);
    }
  }
  addText(readable.slice(end));
  return root.children;
}

const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  hellip: '…',
  bull: '•',
  middot: '·',
  times: '×',
  deg: '°',
  frac12: '½',
  eacute: 'é',
  copy: '©',
  reg: '®',
  trade: '™',
};

/**
 * Works in a single pass, so &amp;lt; becomes &lt; and not a bracket.
 */
export function decodeEntities(text: string) {
  return text.replace(/&(?:#(\d+)|#x([\da-f]+)|([a-z][a-z\d]*));/gi, (whole, decimal, hex, name) => {
    // Object.hasOwn keeps a name such as constructor from finding an inherited property. Names are
    // case-sensitive here, and unknown ones stay as written.
    if (name) return Object.hasOwn(ENTITIES, name) ? ENTITIES[name]! : whole;
    const code = decimal ? Number(decimal) : parseInt(hex, 16);
    // String.fromCodePoint throws above 0x10ffff, so such numbers, like 0, give an empty string.
    // &#8211; gives an en dash.
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '';
  });
}

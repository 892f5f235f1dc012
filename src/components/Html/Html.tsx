/*
 * Parses markup into a tree and draws it with nested native views and texts. Blocks become a View
 * each, and the inline content between them is gathered into one Text so that it wraps as a
 * paragraph. Text styles are handed down as an argument, because a View doesn't pass them on to
 * the texts inside it. Box styles stay on the View of their own block.
 */
import type { ReactNode } from 'react';
import { useMemo } from 'react';
import type { GestureResponderEvent, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { linkTo } from '@/components/Link';
import { Text } from '@/components/Text';
import { Colors, containerStyles, fonts, spacing, textStyles } from '@/components/tokens';
import { openOutsideUrl } from '@/platform/openOutsideUrl';

import type { Element, Node } from './parseHtml';
import { isBlock, parseHtml } from './parseHtml';

/** By tag. What an element says about text holds for the texts inside it too. */
export type TagsStyles = Record<string, TextStyle>;
export type AnchorPress = (event: GestureResponderEvent, href: string) => void;

interface HtmlProps {
  html: string;
  tagsStyles?: TagsStyles;
  /** Of a text that anybody may have written only these count. The same list must stay the same object. */
  tags?: readonly string[];
  /**
   * Concerns ul alone; the numbers of an ol stay.
   */
  hasBullets?: boolean;
  /** In place of opening the address. */
  onAnchorPress?: AnchorPress;
}

/** A text with simple markup from the back end, drawn as native text. */
export function Html({
  html,
  tagsStyles = {},
  tags,
  hasBullets = true,
  onAnchorPress = openAnchor,
}: HtmlProps) {
  // Parsing is repeated when the text or the identity of the tag list changes, so a list written
  // inline by the caller would parse anew on each render.
  const nodes = useMemo(() => parseHtml(html, tags), [html, tags]);
  const bullet = hasBullets ? '•' : undefined;
  // The caller's style wins property by property: a colour for a link keeps the underline. A tag
  // without a look gives an empty style.
  const styleOf = (tag: string) => ({ ...looks[tag], ...tagsStyles[tag] });

  // A block inside an inline element also ends up here and is drawn as part of the running text,
  // without a box of its own.
  const drawInline = (node: Node, inherited: TextStyle, key: number): ReactNode => {
    if (typeof node === 'string') return node;
    const { tag, href, children } = node;
    const style = { ...inherited, ...styleOf(tag) };
    // The test is for undefined, so a link with an empty address still counts as a link. For other
    // elements the value is false, and spreading it adds nothing.
    const link = href !== undefined && linkTo(href, (event) => onAnchorPress(event, href));
    return (
      <Text key={key} {...link} style={style}>
        {children.map((child, index) => drawInline(child, style, index))}
      </Text>
    );
  };

  const drawBlocks = (content: Node[], inherited: TextStyle): ReactNode =>
    splitAtBlocks(content).map((part, key) =>
      Array.isArray(part) ? (
        <Text key={key} style={inherited}>
          {part.map((node, index) => drawInline(node, inherited, index))}
        </Text>
      ) : (
        drawBlock(part, inherited, key)
      ),
    );

  // Calls itself for list items and drawBlocks for other content. In a list, whatever stands
  // between the items is filtered out first, so the numbers run 1., 2., 3. without gaps.
  const drawBlock = ({ tag, children }: Element, inherited: TextStyle, key: number, marker?: string) => {
    const { text, box } = sortStyle(styleOf(tag));
    const textStyle = { ...inherited, ...text };
    const isList = tag === 'ul' || tag === 'ol';
    const content = isList
      ? children
          .filter(isBlock)
          .map((item, index) => drawBlock(item, textStyle, index, tag === 'ol' ? `${index + 1}.` : bullet))
      : drawBlocks(children, textStyle);
    // Taken by blocks outside lists, and by the items of a ul when bullets are off.
    if (!marker)
      return (
        <View key={key} style={[styles.blocks, box]}>
          {content}
        </View>
      );
    return (
      <View key={key} style={[styles.item, box]}>
        <Text style={textStyle}>{marker}</Text>
        <View style={[styles.blocks, styles.itemContent]}>{content}</View>
      </View>
    );
  };

  return <>{drawBlocks(nodes, {})}</>;
}

/**
 * The press handler used by default. A failure to open the address is swallowed, so the tap then
 * has no effect.
 */
function openAnchor(_: GestureResponderEvent, href: string) {
  openOutsideUrl(href).catch(() => {});
}

/** Blocks stand alone; the texts between two of them flow together. */
function splitAtBlocks(nodes: Node[]) {
  // Text that would start a part loses its leading blanks, and blank text there is dropped. So a
  // paragraph, ' and ' and a b element give two parts: the paragraph, and ['and ', b]. A line
  // break between two blocks is blank too and leaves nothing.
  const parts: (Element | Node[])[] = [];
  for (const node of nodes) {
    const last = parts.at(-1);
    if (isBlock(node)) parts.push(node);
    else if (Array.isArray(last)) last.push(node);
    else if (typeof node !== 'string') parts.push([node]);
    else if (node.trim()) parts.push([node.trimStart()]);
  }
  return parts;
}

/**
 * Splits by the start of the property name: { textAlign: 'center', minHeight: 60 } gives textAlign
 * to the texts and minHeight to the box. backgroundColor goes to the box, since its name doesn't
 * begin with color.
 */
function sortStyle(style: TextStyle) {
  const entries = Object.entries(style);
  const isText = ([name]: [string, unknown]) => /^(color|font|letter|line|text)/.test(name);
  return {
    text: Object.fromEntries(entries.filter(isText)) as TextStyle,
    box: Object.fromEntries(entries.filter((entry) => !isText(entry))),
  };
}

const bold = { fontFamily: fonts.PRIMARY_FONT_BOLD };

/**
 * h5, h6 and span have no entry and take the inherited style.
 */
const looks: TagsStyles = {
  h1: textStyles.H2_B,
  h2: textStyles.H2_B,
  h3: textStyles.P1_B,
  h4: textStyles.P1_B,
  b: bold,
  strong: bold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  small: { fontSize: 12 },
  a: { color: Colors.ctaColor1, textDecorationLine: 'underline' },
};

const styles = StyleSheet.create({
  blocks: { gap: spacing.sm },
  item: { ...containerStyles.rowContainer, gap: spacing['2xs'] },
  itemContent: { flex: 1 },
});

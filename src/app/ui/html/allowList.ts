/** Drawn as what they are. */
const TEXT_TAGS = new Set([
  ...['html', 'body', 'p', 'div', 'blockquote', 'pre', 'br', 'hr', 'ul', 'ol', 'li'],
  ...['h1', 'h2', 'h3', 'h4', 'h5', 'h6'],
  ...['a', 'span', 'b', 'strong', 'i', 'em', 'u', 's', 'del', 'small', 'sub', 'sup', 'code'],
]);

/** Not drawn themselves, but their words start a new line. */
const BLOCK_TAGS = new Set([
  ...['article', 'aside', 'section', 'header', 'footer', 'figure', 'figcaption', 'center'],
  ...['dl', 'dt', 'dd', 'table', 'caption', 'thead', 'tbody', 'tfoot', 'tr', 'td', 'th'],
]);

/** Left out together with all that they hold, which is not prose. */
const DROPPED_TAGS = new Set([
  ...['head', 'title', 'script', 'noscript', 'style', 'template', 'svg', 'math', 'canvas'],
  ...['iframe', 'frame', 'frameset', 'object', 'embed', 'audio', 'video', 'img'],
  ...['form', 'input', 'button', 'select', 'textarea'],
]);

const SAFE_LINK = /^(https?:\/\/|mailto:)/i;

interface Tag {
  name: string;
  attribs: Record<string, string>;
}

/** What a tag may be drawn as. The only attribute to survive is a web or mail address of a link. */
export function allowedTag({ name, attribs }: Tag): Tag & { children?: [] } {
  if (DROPPED_TAGS.has(name)) return { name: 'span', attribs: {}, children: [] };
  if (name === 'a') {
    const href = attribs.href?.trim() ?? '';
    return SAFE_LINK.test(href) ? { name, attribs: { href } } : { name: 'span', attribs: {} };
  }
  if (TEXT_TAGS.has(name)) return { name, attribs: {} };
  return { name: BLOCK_TAGS.has(name) ? 'div' : 'span', attribs: {} };
}

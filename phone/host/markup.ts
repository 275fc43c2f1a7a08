/**
 * Builds markup strings: attribute values are escaped on the way in, while inner goes in as it is,
 * so callers escape plain text first.
 */
const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
export const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => ENTITIES[sign] ?? sign);

export const element = (name: string, attributes: Record<string, unknown>, inner = '') => {
  const texts = Object.entries(attributes).map(([key, value]) => ` ${key}="${escaped(String(value))}"`);
  return `<${name}${texts.join('')}>${inner}</${name}>`;
};

/** Phones have colours as one number: opacity, red, green, blue. */
export function colour(number: number) {
  // Unsigned shifts read negative numbers too: -16777216 gives rgba(0, 0, 0, 1.000).
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((shift) => (number >>> shift) & 255);
  return `rgba(${red}, ${green}, ${blue}, ${((alpha ?? 255) / 255).toFixed(3)})`;
}

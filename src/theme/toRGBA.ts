const HEX = /^#?([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i;

function toRGBArray(hex: string) {
  return (
    HEX.exec(hex)
      ?.slice(1)
      .map((channel) => Number.parseInt(channel, 16)) ?? null
  );
}

/** A six-digit hex colour at an opacity; null for everything else, so that callers can fall back. */
export function toRGBA(hex: string, alpha: number) {
  const channels = toRGBArray(hex);
  return channels && `rgba(${channels.join(', ')}, ${alpha})`;
}

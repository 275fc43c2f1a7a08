export const animationFile = (name: string) =>
  JSON.stringify({ v: '5.7.4', fr: 30, ip: 0, op: 60, w: 240, h: 240, nm: name, ddd: 0, assets: [], layers: [] });

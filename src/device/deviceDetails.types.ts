/**
 * Every field is filled: what the device doesn't tell is an empty text.
 */
export type DeviceDetails = { brand: string; model: string; systemVersion: string; deviceType: string };

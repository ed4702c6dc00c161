/**
 * Formats a reader's raw values for display; fractions are clamped first, so 1.2 gives 100.
 */
export const convertRawToPercentage = (raw: number): number =>
	Math.round(Math.min(Math.max(raw, 0), 1) * 100);

/**
 * An empty serial stays empty, without the dots.
 */
export const formatMaskedSerialNumber = (serial: string): string =>
	serial && `...${serial.slice(-3)}`;

/**
 * A missing level or 0 gives no text instead of "0%".
 */
export const formatBatteryLevel = (level = 0): string =>
	level ? `${Math.round(level * 100)}%` : "";

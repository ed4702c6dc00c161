/** Removes the invisible marks that phones put around a number when it is copied, and their unusual blanks. */
export const cleanPastedNumber = (text: string): string =>
	text.replace(/[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g, "").replace(/\s/g, " ");

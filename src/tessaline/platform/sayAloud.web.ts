/** Not in every browser yet; a text that nobody sees would be the only other way. */
export const sayAloud = (message: string): void =>
	(document as { ariaNotify?: (text: string) => void }).ariaNotify?.(message);

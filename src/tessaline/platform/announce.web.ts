/** Not supported by every browser yet. The only alternative would be an invisible text. */
export const announce = (message: string): void =>
	(document as { ariaNotify?: (text: string) => void }).ariaNotify?.(message);

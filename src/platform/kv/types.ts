/** Texts by key, at once and across restarts. A failing write throws. */
export interface KeyValueStore {
	read(key: string): string | null;
	write(key: string, text: string): void;
	remove(key: string): void;
	keys(): string[];
}

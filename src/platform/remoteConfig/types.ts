export type ConfigValue = string | boolean | number;

/** Switches that are set from afar, without a new release. Reads answer the values activated last. */
export interface RemoteConfigService {
	/** How long a fetch may take, in milliseconds. */
	setFetchTimeout(milliseconds: number): void;
	setDefaults(defaults: Record<string, ConfigValue>): Promise<void>;
	/** Values younger than so many seconds are used again without a request. */
	fetch(minimumInterval: number): Promise<void>;
	activate(): Promise<void>;
	readString(key: string): string;
	readBoolean(key: string): boolean;
	readNumber(key: string): number;
	readAll(): Record<string, ConfigValue>;
	onUpdated(listener: (event: { error?: Error; updatedKeys: string[] }) => void): () => void;
}

export type ConfigValue = string | boolean | number;

/** Settings that can be changed on a server, without a new release. Reads return the values activated last. */
export interface RemoteConfigService {
	/** How long a fetch may take, in milliseconds. */
	setFetchTimeout(milliseconds: number): void;
	setDefaults(defaults: Record<string, ConfigValue>): Promise<void>;
	/** Doesn't send a request if the last values are younger than `minimumInterval`, in seconds. */
	fetch(minimumInterval: number): Promise<void>;
	activate(): Promise<void>;
	readString(key: string): string;
	readBoolean(key: string): boolean;
	readNumber(key: string): number;
	readAll(): Record<string, ConfigValue>;
	onUpdated(listener: (event: { error?: Error; updatedKeys: string[] }) => void): () => void;
}

export interface Coordinates {
	latitude: number;
	longitude: number;
	/** Metres. */
	accuracy: number | null;
}

/** Why the app asks, for phones that let it say so. */
export interface Rationale {
	title: string;
	message: string;
	buttonPositive: string;
	buttonNegative: string;
}

/** What the phone can find its place with now. */
export interface Provider {
	enabled: boolean;
	gps: boolean;
	network: boolean;
}

export interface Location {
	/** "granted" when the exact position may be read; asks the person where he hasn't answered yet. */
	requestPermission(rationale: Rationale): Promise<string>;
	/** The exact position may be read already; asks nobody. */
	hasPermission(): Promise<boolean>;
	/** One that is a minute old at most. Gives up after a minute. */
	position(): Promise<Coordinates>;
	provider(): Promise<Provider>;
}

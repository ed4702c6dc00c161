export interface Device {
	/** The version name of the installed app; an empty text when the system gives none. */
	appVersion(): string;
	buildNumber(): string;
	/** The store's name of the app, such as "com.brisko.phone". */
	applicationId(): string;
	model(): string;
	/** Which kind of phone it is. A browser plays an iPhone, or an Android when it says that it is one. */
	system(): "ios" | "android";
	systemVersion(): string;
	/** What apps go by: Android's API level, an iPhone's version. */
	systemLevel(): string;
	isTablet(): boolean;
	/** The person's languages, best first, as two-letter codes. */
	languages(): string[];
	/** Two capital letters; an empty text when the phone has none. */
	country(): string;
	timeZone(): string;
	/** Takes the start picture away. */
	hideSplash(): void;
	/** Keeps the start picture until `hideSplash`. */
	keepSplash(): void;
	/** When the app's script began to run, in milliseconds. */
	startedAt(): number;
	/** Starts the app's script anew. */
	restart(): void;
}

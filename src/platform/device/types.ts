export interface Device {
	/** The version name of the installed app; an empty text when the system gives none. */
	appVersion(): string;
	buildNumber(): string;
	/** The store's name of the app, such as "com.brisko.phone". */
	applicationId(): string;
	model(): string;
	/** A browser answers "ios", or "android" if its user agent says so. */
	system(): "ios" | "android";
	systemVersion(): string;
	/** Android's API level, or an iPhone's system version. */
	systemLevel(): string;
	isTablet(): boolean;
	/** The user's languages, best first, as two-letter codes. */
	languages(): string[];
	/** Two capital letters; an empty text when the phone has none. */
	country(): string;
	/** The decimal sign of the phone's region, which is also the one on its keypad. */
	decimalSeparator(): string;
	timeZone(): string;
	/** Removes the splash screen. */
	hideSplash(): void;
	/** Keeps the splash screen until `hideSplash`. */
	keepSplash(): void;
	/** When the app's script began to run, in milliseconds. */
	startedAt(): number;
	/** Reloads the app's script. */
	restart(): void;
}

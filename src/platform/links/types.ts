/** Opens addresses in other apps of the phone. */
export interface Links {
	canOpenURL(url: string): Promise<boolean>;
	openURL(url: string): Promise<unknown>;
}

/** The app's own links, such as "brisko://…". */
export interface AppLinks {
	/** The link that launched the app, if any. */
	launchLink(): Promise<string | null | undefined>;
	/** Calls the listener for each link that arrives while the app runs, until the returned function is called. */
	listen(listener: (link: string) => void): () => void;
}

/** Addresses that other apps of the phone answer to. */
export interface Links {
	canOpenURL(url: string): Promise<boolean>;
	openURL(url: string): Promise<unknown>;
}

/** The app's own addresses, which open it: "brisko://…". */
export interface AppLinks {
	/** The one that started the app, if any. */
	launchLink(): Promise<string | null>;
	/** Hears those that arrive while the app runs, until the returned function is called. */
	listen(listener: (link: string) => void): () => void;
}

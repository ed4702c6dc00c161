export interface SharedText {
	/** Over the phone's list of apps, and the subject of an e-mail. */
	title: string;
	/** What an iPhone writes beside the text at the top of that list. */
	previewTitle: string;
	text: string;
}

export interface Sharing {
	/** Offers a text to the phone's other apps. Closing the list is no failure. */
	shareText(shared: SharedText): Promise<void>;
}

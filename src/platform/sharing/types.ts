export interface SharedText {
	/** The title of the phone's share sheet, and the subject of an e-mail. */
	title: string;
	/** The title that an iPhone shows next to the text at the top of the sheet. */
	previewTitle: string;
	text: string;
}

export interface Sharing {
	/** Opens the share sheet with a text. Closing the sheet isn't an error. */
	shareText(shared: SharedText): Promise<void>;
}

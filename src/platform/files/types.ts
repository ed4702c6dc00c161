import type { LocalFile } from "../pictures/types";

export type MediaKind = "photo" | "video" | "mixed";

/** What a picker has come back with; one of the three. */
export interface PickerResponse {
	didCancel?: boolean;
	errorCode?: string;
	errorMessage?: string;
	assets?: LocalFile[];
}

export interface Files {
	/** The phone's own camera; what it takes is also kept among the person's photos. */
	takeWithCamera(kind: "photo" | "video"): Promise<PickerResponse>;
	chooseMedia(kind: MediaKind, limit: number): Promise<PickerResponse>;
	chooseDocuments(options: { multiple: boolean }): Promise<LocalFile[]>;
	/** The Base64 of its MD5, as storages want it. */
	md5(file: Pick<LocalFile, "uri" | "file">): Promise<string>;
	/** A file that was on this phone once; nothing when it is gone. */
	find(uri: string): Promise<LocalFile | undefined>;
	/** Shows a file of the phone in an app that can. */
	view(uri: string, type?: string): Promise<void>;
	/** Offers a file of the phone or an address of the service to other apps. */
	share(uri: string, type: string): Promise<void>;
	/** Offers a text to other apps as a file of that name. */
	shareText(name: string, text: string): Promise<void>;
}

import type { LocalFile } from "../pictures/types";

export type MediaKind = "photo" | "video" | "mixed";

/** A picker's result: cancelled, failed or the files. */
export interface PickerResponse {
	didCancel?: boolean;
	errorCode?: string;
	errorMessage?: string;
	assets?: LocalFile[];
}

/** In a browser `file` holds the content, as an address alone can't be sent. */
export interface FileToSend {
	uri?: string;
	name: string;
	type: string;
	file?: Blob;
}

interface FileRequest {
	url: string;
	/** A form with the fields before the file, or the file alone with the fields as headers. */
	httpMethod: "POST" | "PUT";
	fields: Record<string, string>;
	/** After how many milliseconds without progress it fails. */
	timeout: number;
	file: FileToSend;
}

/** `onProgress` is called any number of times, then one of the others once. */
interface UploadCallbacks {
	onProgress: (sent: number, total: number) => void;
	onResponse: (status: number, text: string) => void;
	/** There was no response; `reason` is the phone's error message. */
	onFailure: (reason: string) => void;
	onTimeout: () => void;
	onCancel: () => void;
}

interface TextMail {
	to: string;
	subject: string;
	/** The file's name, without blanks, since iPhones would encode them. */
	name: string;
	text: string;
}

export interface Files {
	/** Opens the phone's own camera. The photo or video is also saved to the phone's gallery. */
	takeWithCamera(kind: "photo" | "video"): Promise<PickerResponse>;
	chooseMedia(kind: MediaKind, limit: number): Promise<PickerResponse>;
	/** `onWait` is called if a file takes a while to download from the cloud. */
	chooseDocuments(options: { multiple: boolean; onWait: () => void }): Promise<LocalFile[]>;
	/** The file's MD5 as Base64, as storages expect it. */
	md5(file: Pick<LocalFile, "uri" | "file">): Promise<string>;
	/** Finds the current address of a file that was once on this phone; undefined if it is gone. */
	find(uri: string): Promise<LocalFile | undefined>;
	/** Sends a file to a storage. Returns a function that cancels. */
	send(request: FileRequest, callbacks: UploadCallbacks): () => void;
	/** Opens a file of the phone in an app that can show it. */
	view(uri: string, type?: string): Promise<void>;
	/**
	 * Opens the share sheet for a file of the phone or an address of the service. `mayOpen` is called just before the
	 * sheet opens, which may be long after the press, and returns false to leave it out.
	 */
	share(uri: string, type: string, mayOpen: () => boolean): Promise<void>;
	/**
	 * Starts an e-mail with the text attached as a file. Without a mail account, the phone offers the file to
	 * other apps.
	 */
	mailText(mail: TextMail): Promise<void>;
}

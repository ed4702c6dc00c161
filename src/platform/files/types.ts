import type { LocalFile } from "../pictures/types";

export type MediaKind = "photo" | "video" | "mixed";

/** What a picker has come back with; one of the three. */
export interface PickerResponse {
	didCancel?: boolean;
	errorCode?: string;
	errorMessage?: string;
	assets?: LocalFile[];
}

/** In a browser the content itself comes along, as an address alone can't be sent. */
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
	/** In milliseconds. */
	timeout: number;
	file: FileToSend;
}

/** Any number of the first, then one of the others. */
interface FileAnswers {
	onProgress: (sent: number, total: number) => void;
	onAnswer: (status: number, text: string) => void;
	/** Nothing came back; `reason` is what the phone says of it. */
	onFailure: (reason: string) => void;
	onTimeout: () => void;
	onCancel: () => void;
}

interface TextMail {
	to: string;
	subject: string;
	/** Of the file; without blanks, since iPhones would encode them. */
	name: string;
	text: string;
}

export interface Files {
	/** The phone's own camera; what it takes is also kept among the person's photos. */
	takeWithCamera(kind: "photo" | "video"): Promise<PickerResponse>;
	chooseMedia(kind: MediaKind, limit: number): Promise<PickerResponse>;
	/** One that lies in the cloud alone takes a while to come: `onWait` may say so. */
	chooseDocuments(options: { multiple: boolean; onWait: () => void }): Promise<LocalFile[]>;
	/** The Base64 of its MD5, as storages want it. */
	md5(file: Pick<LocalFile, "uri" | "file">): Promise<string>;
	/** A file that was on this phone once, where it is now; nothing when it is gone. */
	find(uri: string): Promise<LocalFile | undefined>;
	/** Sends a file to a storage. The answer cancels that. */
	send(request: FileRequest, answers: FileAnswers): () => void;
	/** Shows a file of the phone in an app that can. */
	view(uri: string, type?: string): Promise<void>;
	/** Offers a file of the phone or an address of the service to other apps; `onOpen` runs as their list comes. */
	share(uri: string, type: string, onOpen?: () => void): Promise<void>;
	/** Begins an e-mail with a text as its file. A phone without a mail account offers the file to its apps. */
	mailText(mail: TextMail): Promise<void>;
}

import type { FileToSend } from "@/platform/files";
import type { StatusCode } from "@/tessaline";

/** Where a picked file comes from. */
export enum FileSource {
	gallery = 0,
	camera = 1,
	video = 2,
	document = 3,
}

export interface Dimension {
	width: number;
	height: number;
}

/** The file behind an upload. */
export interface SourceFile extends FileToSend {
	size: number;
	dimension?: Dimension;
	/** A small copy to show. */
	thumbnailUri?: string;
}

/** One upload, as screens follow it. */
export interface FileUpload {
	uuid: string;
	/** Where the storage keeps it. */
	key?: string;
	name: string;
	type: string;
	size: number;
	/** From 0 to 1. */
	progress: number;
	status: StatusCode;
	uploadUrl?: string;
	/** What the service calls the file, once it has confirmed a direct upload. */
	newBlobId?: string;
	sourcePath: string;
	thumbnailUrl?: string;
	retries?: number;
	errorMessage?: string;
	dimension?: Dimension;
	/** The files that were picked together. */
	batchContext: { batchId: string; batchCount: number };
	/** Does nothing while none runs. */
	cancel: () => void;
}

/** Where and how a file is to be sent. */
export interface UploadParams {
	url: string;
	key: string;
	/** In their order: fields before the file in a form, or the headers of a PUT. */
	fields?: Record<string, string>;
	httpMethod?: "POST" | "PUT";
}

export type GetUploadParams = (upload: FileUpload) => Promise<UploadParams>;

/** The form that a file was attached to. */
export interface FormOrigin {
	formId: string;
	/** Of the answers that it belongs to. */
	updatedAt?: string;
	fieldId?: string;
}

/** A file of the app-wide queue. */
export interface ManagedFile {
	fileUpload: FileUpload;
	sourceFile: SourceFile;
	timeAdded: string;
	origin?: FormOrigin;
	/** A form that waits to be sent needs it: it stays on the phone when its owner signs out. */
	isNeeded?: boolean;
	/** Whether the phone had room for a copy of its own. Nobody knows while that is being made. */
	isKept?: boolean;
}

import type { UploadDestinationsEnum } from "@/graphql/enums";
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
	thumbnailUri?: string;
}

/** An upload's state for the screens. */
export interface FileUpload {
	uuid: string;
	/** The file's key in the storage. */
	key?: string;
	name: string;
	type: string;
	size: number;
	/** From 0 to 1. */
	progress: number;
	status: StatusCode;
	uploadUrl?: string;
	/** The file's id at the service, once a direct upload is confirmed. */
	newBlobId?: string;
	sourcePath: string;
	thumbnailUrl?: string;
	retries?: number;
	errorMessage?: string;
	dimension?: Dimension;
	/** Identifies the files that were picked together. */
	batchContext: { batchId: string; batchCount: number };
	/** Does nothing if the file isn't being uploaded. */
	cancel: () => void;
}

/** The address and parameters of an upload. */
export interface UploadParams {
	url: string;
	key: string;
	/** The form fields before the file, in this order, or the headers of a PUT. */
	fields?: Record<string, string>;
	httpMethod?: "POST" | "PUT";
}

export type GetUploadParams = (upload: FileUpload) => Promise<UploadParams>;

/** The form that a file was attached to. */
export interface FormOrigin {
	formId: string;
	/** When the answers that the file belongs to were changed. */
	updatedAt?: string;
	fieldId?: string;
}

/** A file of the app-wide queue. */
export interface ManagedFile {
	fileUpload: FileUpload;
	sourceFile: SourceFile;
	timeAdded: string;
	origin?: FormOrigin;
	/** A note's file needs only an address in this storage. Others get an id at the service. */
	destination?: UploadDestinationsEnum;
	/** A waiting form or note needs the file, so it stays on the phone after a logout. */
	isNeeded?: boolean;
	/** Whether the phone had space for a copy. Undefined while it is being copied. */
	isKept?: boolean;
}

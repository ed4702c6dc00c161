import { ApolloLink } from "@apollo/client";
import { first, switchMap } from "rxjs";
import type { WriteContext } from "./operationContext";
import {
	getStoredWrite,
	keepWrite,
	refuse,
	type StoredWrite,
	storedWrites,
	storedWritesChanged,
} from "./storedWrites";

/** The refusal of a note with a file that can't be uploaded. */
export const FILE_MISSING = "FILE_MISSING";

/** The address of a note's file until it is uploaded: its path on the phone, and its upload's id. */
export const localAddress = ({ sourcePath, uuid }: { sourcePath: string; uuid: string }): string =>
	`${sourcePath}#${uuid}`;

/** Reads such an address. Undefined for an uploaded file, whose address has no "#". */
export function readLocalAddress(url: string) {
	const [, sourcePath, uploadId] = /^(.*)#([^#]+)$/.exec(url) ?? [];
	return sourcePath !== undefined && uploadId ? { sourcePath, uploadId } : undefined;
}

interface NoteInput {
	attachments?: { url: string }[];
}
const inputOf = ({ operation }: StoredWrite) => operation.variables.input as NoteInput | undefined;

/** The ids of the uploads that a note waits for. */
const uploadsOf = (write: StoredWrite): string[] =>
	(inputOf(write)?.attachments ?? []).flatMap(({ url }) => readLocalAddress(url)?.uploadId ?? []);

/** The ids of the uploads that the signed-in user's notes wait for. */
export const uploadsOfNotes = (): string[] =>
	storedWrites().flatMap(([, write]) => (write.refusal ? [] : uploadsOf(write)));

/** Tells the waiting note about its file's upload: the address, or none if the file can't be uploaded. */
export function endUploadOfNote(uploadId: string, address?: string): void {
	for (const [key, write] of storedWrites()) {
		if (!uploadsOf(write).includes(uploadId)) continue;
		if (!address) {
			refuse(key, [FILE_MISSING]);
			continue;
		}
		const input = inputOf(write);
		const attachments = input?.attachments?.map((file) =>
			readLocalAddress(file.url)?.uploadId === uploadId ? { url: address } : file,
		);
		const variables = { ...write.operation.variables, input: { ...input, attachments } };
		keepWrite(key, { ...write, operation: { ...write.operation, variables } });
	}
}

/** Holds a note until its files are uploaded. Later notes overtake it. */
export const createNoteFilesLink = () =>
	new ApolloLink((operation, forward) => {
		const { storedAs = "" } = operation.getContext() as WriteContext;
		const waits = (write = getStoredWrite(storedAs)) => write && uploadsOf(write).length > 0;
		if (!waits()) return forward(operation);
		return storedWritesChanged.pipe(
			first(() => !waits()),
			switchMap(() => {
				const { variables } = getStoredWrite(storedAs)?.operation ?? operation;
				operation.variables = variables;
				return forward(operation);
			}),
		);
	});

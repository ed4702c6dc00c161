import { ApolloLink } from "@apollo/client";
import { first, switchMap } from "rxjs";
import type { WriteContext } from "./operationContext";
import {
	getStoredWrite,
	type StoredWrite,
	storedWrites,
	storedWritesChanged,
	storeWrite,
} from "./storedWrites";
import { refuseWrite } from "./withdrawnWrites";

/** The refusal of a note with a file that can't be uploaded. */
export const FILE_MISSING = "FILE_MISSING";

/** The address of a note's file until it is uploaded: its path on the phone, and its upload's id. */
export const localFileAddress = ({
	sourcePath,
	uuid,
}: {
	sourcePath: string;
	uuid: string;
}): string => `${sourcePath}#${uuid}`;

/** Reads such an address. Undefined for an uploaded file, whose address has no "#". */
export function parseLocalFileAddress(url: string) {
	const [, sourcePath, uploadId] = /^(.*)#([^#]+)$/.exec(url) ?? [];
	return sourcePath !== undefined && uploadId ? { sourcePath, uploadId } : undefined;
}

interface NoteInput {
	attachments?: { url: string }[];
}
const noteInputOf = ({ operation }: StoredWrite) =>
	operation.variables.input as NoteInput | undefined;

/** The ids of the uploads that a note waits for. */
const uploadIdsOf = (write: StoredWrite): string[] =>
	(noteInputOf(write)?.attachments ?? []).flatMap(
		({ url }) => parseLocalFileAddress(url)?.uploadId ?? [],
	);

/** The ids of the uploads that the signed-in user's notes wait for. */
export const uploadIdsOfWaitingNotes = (): string[] =>
	storedWrites().flatMap(([, write]) => (write.refusal ? [] : uploadIdsOf(write)));

/** Tells the waiting note about its file's upload: the address, or none if the file can't be uploaded. */
export function finishNoteUpload(uploadId: string, address?: string): void {
	for (const [key, write] of storedWrites()) {
		if (!uploadIdsOf(write).includes(uploadId)) continue;
		if (!address) {
			refuseWrite(key, [FILE_MISSING]);
			continue;
		}
		const input = noteInputOf(write);
		const attachments = input?.attachments?.map((file) =>
			parseLocalFileAddress(file.url)?.uploadId === uploadId ? { url: address } : file,
		);
		const variables = { ...write.operation.variables, input: { ...input, attachments } };
		storeWrite(key, { ...write, operation: { ...write.operation, variables } });
	}
}

/** Holds a note until its files are uploaded. Later notes overtake it. */
export const createNoteFilesLink = () =>
	new ApolloLink((operation, forward) => {
		const { storedAs = "" } = operation.getContext() as WriteContext;
		const isWaitingForFiles = (): boolean => {
			const write = getStoredWrite(storedAs);
			return write !== undefined && uploadIdsOf(write).length > 0;
		};
		if (!isWaitingForFiles()) return forward(operation);
		return storedWritesChanged.pipe(
			first(() => !isWaitingForFiles()),
			switchMap(() => {
				const { variables } = getStoredWrite(storedAs)?.operation ?? operation;
				operation.variables = variables;
				return forward(operation);
			}),
		);
	});

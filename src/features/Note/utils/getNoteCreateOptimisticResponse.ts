import { NoteType } from "@/components/NoteList";
import type { FileUpload } from "@/providers/FileUpload";
import type { NoteCreateInput, NotePayload } from "./noteMutations";

interface NewNote {
	noteType: NoteType;
	/** The signed-in person's name. */
	fullName: string;
	input: NoteCreateInput;
	/** Those that the note takes along, as they lie on the phone. */
	files: readonly FileUpload[];
	tempId: string;
	createdAt: string;
}

/**
 * The note as it shows until the service has it. It holds every field that a list asks for: with one
 * missing, the cache takes the whole list for incomplete and shows nothing new.
 */
export function getNoteCreateOptimisticResponse({
	noteType,
	fullName,
	input,
	files,
	tempId,
	createdAt,
}: NewNote): NotePayload {
	const { requests = false, quotes = false, jobs = false, invoices = false } = input.linkedTo ?? {};
	const isFrom = (...types: NoteType[]) => types.includes(noteType);
	const payload = {
		__typename: noteType.replace(/Note$/, "CreateNotePayload"),
		userErrors: [],
		note: {
			__typename: noteType,
			id: tempId,
			createdAt,
			createdBy: { __typename: "User", fullName },
			message: input.message,
			linkedTo: {
				__typename: "NoteLink",
				requests: isFrom(NoteType.Client) && requests,
				quotes: isFrom(NoteType.Client, NoteType.Request) && quotes,
				jobs: isFrom(NoteType.Client, NoteType.Request, NoteType.Quote) && jobs,
				invoices: !isFrom(NoteType.Invoice) && invoices,
			},
			fileAttachments: {
				__typename: "NoteFileInterfaceConnection",
				nodes: files.map(({ uuid, name, size, type, sourcePath, thumbnailUrl }) => ({
					__typename: "NoteFile",
					id: `temp-file-${uuid}`,
					url: sourcePath,
					thumbnailUrl: thumbnailUrl ?? (type.startsWith("image/") ? sourcePath : null),
					fileName: name,
					fileSize: size,
					contentType: type,
				})),
			},
		},
	};
	return { data: payload } as NotePayload;
}

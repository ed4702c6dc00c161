import { parseLocalFileAddress, type StoredWrite } from "@/graphql/offline";
import { randomUUID } from "@/platform/uuid";
import type { FileUpload } from "@/providers/FileUpload";
import {
	createDraft,
	type Draft,
	generateLocalCacheKey,
	LocalCacheKeys,
	writeDraftNow,
} from "@/providers/LocalCache";
import type { StatusCode } from "@/tessaline";
import { type Owner, signedInOwner, storage, storeEssential } from "@/utils/storage";

interface NoteInput {
	message?: string;
	linkedTo?: Record<string, boolean>;
	attachments?: { url: string }[];
}

/** The values of the note's form. */
interface NoteDraft {
	message?: string;
	attachmentsToAdd?: FileUpload[];
}

/** Only the type is imported: this module is loaded at the start, and the upload code later. */
const COMPLETED: StatusCode.Completed = 3;
const FAILED: StatusCode.Failed = 4;

/** Describes a file of which only the address is left. The form uploads it again if it isn't the storage's. */
function describeFile({ url: address }: { url: string }): Omit<FileUpload, "cancel"> {
	const localFile = parseLocalFileAddress(address);
	const url = localFile?.sourcePath ?? address;
	const name = decodeURIComponent(url).split("/").at(-1) ?? "";
	const extension = /\.(jpe?g|png|webp|gif)$/i.exec(name)?.[1]?.toLowerCase();
	return {
		uuid: randomUUID(),
		name,
		type: extension ? `image/${extension.replace("jpg", "jpeg")}` : "",
		size: 0,
		progress: localFile ? 0 : 1,
		status: localFile ? FAILED : COMPLETED,
		sourcePath: url,
		uploadUrl: localFile ? undefined : url,
		batchContext: { batchId: "", batchCount: 1 },
	};
}

const contentOfInput = ({ message = "", attachments = [] }: NoteInput): Required<NoteDraft> => ({
	message,
	attachmentsToAdd: attachments.map(describeFile) as FileUpload[],
});

/** A stored note's text and files as values of the note's form. */
export const contentOfNote = ({ operation }: StoredWrite): Required<NoteDraft> =>
	contentOfInput(operation.variables.input as NoteInput);

const joinDrafts = (first: NoteDraft, later: NoteDraft = {}): NoteDraft => ({
	...first,
	...later,
	message: [first.message, later.message].filter(Boolean).join("\n\n"),
	attachmentsToAdd: [...(first.attachmentsToAdd ?? []), ...(later.attachmentsToAdd ?? [])],
});

/** The form stores only its changes. */
function readDraft(key: string): NoteDraft | undefined {
	const data = storage.readObject<Draft>(key)?.data as
		| (NoteDraft & { changes?: NoteDraft })
		| undefined;
	return data?.changes ?? data;
}
const draftKeyOf = ({ accountId, userId }: Owner, customId: string) =>
	generateLocalCacheKey(LocalCacheKeys.NOTE_DRAFT, { accountId, userId, customId });
/** Stored beside the form's draft, since an open form would overwrite a change of it. */
const keptDraftKeyOf = (owner: Owner, recordId: string) => draftKeyOf(owner, `${recordId}:kept`);

/** Stores a note's content until "Add Note" is opened for the record. Returns false if the phone is full. */
export function keepNoteContent(
	owner: Owner,
	recordId: string,
	{ linkedTo, ...input }: NoteInput,
): boolean {
	const key = keptDraftKeyOf(owner, recordId);
	const note = {
		linkedTo: { childrenChecked: linkedTo ?? {}, parentChecked: false },
		attachmentsToDelete: [],
		...contentOfInput(input),
	};
	const keptDraft = readDraft(key);
	return storeEssential(key, createDraft(keptDraft ? joinDrafts(keptDraft, note) : note));
}

/**
 * Called when "Add Note" opens. Adds the stored content to the form's draft, before what the user has typed since. A
 * visit's notes belong to its job, whose id is `parentId`.
 */
export function addKeptNoteToDraft({ id, parentId }: { id: string; parentId?: string }): void {
	const owner = signedInOwner();
	if (!owner) return;
	const keptKey = keptDraftKeyOf(owner, parentId || id);
	const keptDraft = readDraft(keptKey);
	if (!keptDraft) return;
	writeDraftNow();
	const key = draftKeyOf(owner, id);
	if (storeEssential(key, createDraft(joinDrafts(keptDraft, readDraft(key)), id)))
		storage.remove(keptKey);
}

/** Stores the content of a refused note, like `keepNoteContent`. */
export function keepRefusedNote(write: StoredWrite): boolean {
	if (write.context.objectType !== "Note") return true;
	const { input, ...ids } = write.operation.variables;
	const [recordId] = Object.values(ids);
	return keepNoteContent(write, String(recordId), input as NoteInput);
}

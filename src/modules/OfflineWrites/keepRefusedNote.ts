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
function fileAt({ url: address }: { url: string }): Omit<FileUpload, "cancel"> {
	const local = parseLocalFileAddress(address);
	const url = local?.sourcePath ?? address;
	const name = decodeURIComponent(url).split("/").at(-1) ?? "";
	const ending = /\.(jpe?g|png|webp|gif)$/i.exec(name)?.[1]?.toLowerCase();
	return {
		uuid: randomUUID(),
		name,
		type: ending ? `image/${ending.replace("jpg", "jpeg")}` : "",
		size: 0,
		progress: local ? 0 : 1,
		status: local ? FAILED : COMPLETED,
		sourcePath: url,
		uploadUrl: local ? undefined : url,
		batchContext: { batchId: "", batchCount: 1 },
	};
}

const contentOf = ({ message = "", attachments = [] }: NoteInput): Required<NoteDraft> => ({
	message,
	attachmentsToAdd: attachments.map(fileAt) as FileUpload[],
});

/** A stored note's text and files as values of the note's form. */
export const contentOfNote = ({ operation }: StoredWrite): Required<NoteDraft> =>
	contentOf(operation.variables.input as NoteInput);

const join = (first: NoteDraft, then: NoteDraft = {}): NoteDraft => ({
	...first,
	...then,
	message: [first.message, then.message].filter(Boolean).join("\n\n"),
	attachmentsToAdd: [...(first.attachmentsToAdd ?? []), ...(then.attachmentsToAdd ?? [])],
});

/** The form stores only its changes. */
function draftAt(key: string): NoteDraft | undefined {
	const data = storage.readObject<Draft>(key)?.data as
		| (NoteDraft & { changes?: NoteDraft })
		| undefined;
	return data?.changes ?? data;
}
const keyOf = ({ accountId, userId }: Owner, customId: string) =>
	generateLocalCacheKey(LocalCacheKeys.NOTE_DRAFT, { accountId, userId, customId });
/** Stored beside the form's draft, since an open form would overwrite a change of it. */
const keptKeyOf = (owner: Owner, recordId: string) => keyOf(owner, `${recordId}:kept`);

/** Stores a note's content until "Add Note" is opened for the record. Returns false if the phone is full. */
export function keepForNote(
	owner: Owner,
	recordId: string,
	{ linkedTo, ...input }: NoteInput,
): boolean {
	const key = keptKeyOf(owner, recordId);
	const note = {
		linkedTo: { childrenChecked: linkedTo ?? {}, parentChecked: false },
		attachmentsToDelete: [],
		...contentOf(input),
	};
	const kept = draftAt(key);
	return storeEssential(key, createDraft(kept ? join(kept, note) : note));
}

/**
 * Called when "Add Note" opens. Adds the stored content to the form's draft, before what the user has typed since. A
 * visit's notes belong to its job, whose id is `parentId`.
 */
export function bringKeptNote({ id, parentId }: { id: string; parentId?: string }): void {
	const owner = signedInOwner();
	if (!owner) return;
	const keptKey = keptKeyOf(owner, parentId || id);
	const kept = draftAt(keptKey);
	if (!kept) return;
	writeDraftNow();
	const key = keyOf(owner, id);
	if (storeEssential(key, createDraft(join(kept, draftAt(key)), id))) storage.remove(keptKey);
}

/** Stores the content of a refused note, like `keepForNote`. */
export function keepRefusedNote(write: StoredWrite): boolean {
	if (write.context.objectType !== "Note") return true;
	const { input, ...ids } = write.operation.variables;
	const [recordId] = Object.values(ids);
	return keepForNote(write, String(recordId), input as NoteInput);
}

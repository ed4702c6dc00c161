import type { StoredWrite } from "@/graphql/offline";
import { randomUUID } from "@/platform/uuid";
import type { FileUpload } from "@/providers/FileUpload";
import { type Draft, draftOf, generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import type { StatusCode } from "@/tessaline";
import { keep, type Owner, storage } from "@/utils/storage";

interface NoteInput {
	message?: string;
	linkedTo?: Record<string, boolean>;
	attachments?: { url: string }[];
}

/** What the note's form holds. */
interface NoteDraft {
	message?: string;
	attachmentsToAdd?: FileUpload[];
}

/** By its type alone: this code is there from the start, and the uploads' own comes later. */
const COMPLETED: StatusCode.Completed = 3;

/** The file has arrived; only its address is left of what the phone knew. */
function uploadedFile({ url }: { url: string }): Omit<FileUpload, "cancel"> {
	const name = decodeURIComponent(url).split("/").at(-1) ?? "";
	const ending = /\.(jpe?g|png|webp|gif)$/i.exec(name)?.[1]?.toLowerCase();
	return {
		uuid: randomUUID(),
		name,
		type: ending ? `image/${ending.replace("jpg", "jpeg")}` : "",
		size: 0,
		progress: 1,
		status: COMPLETED,
		sourcePath: url,
		uploadUrl: url,
		batchContext: { batchId: "", batchCount: 1 },
	};
}

const contentOf = ({ message = "", attachments = [] }: NoteInput): Required<NoteDraft> => ({
	message,
	attachmentsToAdd: attachments.map(uploadedFile) as FileUpload[],
});

/** A note's text and files, as the note's form holds them. */
export const contentOfNote = ({ operation }: StoredWrite): Required<NoteDraft> =>
	contentOf(operation.variables.input as NoteInput);

/**
 * What somebody wrote waits behind "Add Note" of a record, before what he has begun there since. Answers false when
 * the phone is too full for that.
 */
export function keepForNote(
	{ accountId, userId }: Owner,
	customId: string | undefined,
	{ linkedTo, ...input }: NoteInput,
): boolean {
	const { message, attachmentsToAdd } = contentOf(input);
	const key = generateLocalCacheKey(LocalCacheKeys.NOTE_DRAFT, { accountId, userId, customId });
	const begun = storage.readObject<Draft>(key)?.data as NoteDraft | undefined;
	const draft = {
		linkedTo: { childrenChecked: linkedTo ?? {}, parentChecked: false },
		attachmentsToDelete: [],
		...begun,
		message: [message, begun?.message].filter(Boolean).join("\n\n"),
		attachmentsToAdd: [...(begun?.attachmentsToAdd ?? []), ...attachmentsToAdd],
	};
	return keep(key, draftOf(draft, customId));
}

/** The same for a note that the service has refused: behind the button that it was written with. */
export function keepRefusedNote(write: StoredWrite): boolean {
	const { context, operation } = write;
	if (context.objectType !== "Note") return true;
	const recordId = context.parentObjectId.split(":")[1];
	return keepForNote(write, recordId, operation.variables.input as NoteInput);
}

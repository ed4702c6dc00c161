import { type AttachedFiles, filesToDelete, finishedFiles } from "@/components/InputFile";
import { type Note, NoteType } from "@/components/NoteList";
import type { LinkKey, NoteCreateInput, NoteEditInput, NoteLinks } from "./noteMutations";

export interface NoteFormValues extends AttachedFiles {
	message: string;
	linkedTo: { childrenChecked: NoteLinks; parentChecked: boolean };
}

/** Where a note of each kind can also show. */
const linkable: Record<NoteType, readonly LinkKey[]> = {
	[NoteType.Client]: ["requests", "quotes", "jobs", "invoices"],
	[NoteType.Request]: ["quotes", "jobs", "invoices"],
	[NoteType.Quote]: ["jobs", "invoices"],
	[NoteType.Job]: ["invoices"],
	[NoteType.Invoice]: [],
};

interface AccountSwitches {
	workRequestsEnabled?: boolean;
	schedulingJobsNotesEnabled?: boolean;
}

/** Those that the business works with. */
export const getAvailableNoteLinks = (
	noteType: NoteType,
	{ workRequestsEnabled, schedulingJobsNotesEnabled }: AccountSwitches,
): LinkKey[] =>
	linkable[noteType].filter(
		(link) =>
			!(link === "requests" && workRequestsEnabled === false) &&
			!(link === "jobs" && schedulingJobsNotesEnabled === false),
	);

const everywhere: NoteLinks = { requests: true, quotes: true, jobs: true, invoices: true };

interface InitialValues {
	/** The one to edit. */
	note?: Note;
	offeredLinks: readonly LinkKey[];
	/** With whom the last note of this kind was shared. */
	preference?: NoteLinks;
}

export function getInitialValues({
	note,
	offeredLinks,
	preference,
}: InitialValues): NoteFormValues {
	const links = note?.linkedTo ?? preference ?? everywhere;
	return {
		message: note?.message.trim() ?? "",
		linkedTo: {
			childrenChecked: Object.fromEntries(offeredLinks.map((key) => [key, links[key] === true])),
			parentChecked: false,
		},
		attachmentsToAdd: [],
		attachmentsToDelete: [],
	};
}

const shared = (values: NoteFormValues, noteType: NoteType) => ({
	message: values.message,
	...(noteType !== NoteType.Invoice && { linkedTo: values.linkedTo.childrenChecked }),
});
const urlsOf = (values: NoteFormValues) =>
	finishedFiles(values).map(({ uploadUrl = "" }) => ({ url: uploadUrl }));

export const toCreateInput = (values: NoteFormValues, noteType: NoteType): NoteCreateInput => ({
	...shared(values, noteType),
	attachments: urlsOf(values),
});

export const toEditInput = (
	values: NoteFormValues,
	noteType: NoteType,
	noteId: string,
): NoteEditInput => ({
	...shared(values, noteType),
	noteId,
	attachmentsToAdd: urlsOf(values),
	attachmentsToDelete: filesToDelete(values).map(({ id }) => id),
});

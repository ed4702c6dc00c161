import type { Records } from "../../core/records";
import { selectRecords } from "../../core/select";
import type { Context, Domain, Fields, RootResolver, Row } from "../../core/types";
import { fileUrl, uploadedFile } from "../Upload/files";

/** The records that this one was made from: its client, request, quote and jobs, and theirs. */
function originsOf({ clientId, requestId, quoteId, jobIds = [] }: Row, db: Records): Row[] {
	const origins = [clientId, requestId, quoteId, jobIds].flat().flatMap((id) => db.get(id) ?? []);
	return [...new Set([...origins, ...origins.flatMap((origin) => originsOf(origin, db))])];
}

/** The types of records with which a note can be shared, as the app names them. */
const LINKABLE_TYPES = ["requests", "quotes", "jobs", "invoices"];

/** The record's own notes, and those that are shared with its type on the records that it was made from. */
export function notesOf(owner: Row, args: Fields, context: Context): Row[] {
	const { db } = context;
	const ownNotesOf = ({ __typename, id }: Row) => db.where(`${__typename}Note`, "ownerId", id);
	const linkableType = `${owner.__typename.toLowerCase()}s`;
	const sharedNotes = originsOf(owner, db)
		.flatMap(ownNotesOf)
		.filter((note) => note.linkedTo?.[linkableType]);
	return selectRecords([...ownNotesOf(owner), ...sharedNotes], args, context);
}

function linksFrom(input: Fields | null | undefined): Fields {
	const links = LINKABLE_TYPES.map((type) => [type, Boolean(input?.[type])]);
	return Object.fromEntries(links);
}

/** Creates a note's file from the address of its upload, and adds it to the client's media library. */
function createFile(url: string, owner: Row, context: Context): Row {
	const { db, now } = context;
	const { key, ...file } = uploadedFile(url, context);
	const thumbnailUrl = file.contentType.startsWith("image/") ? url : null;
	const noteFile = db.create("NoteFile", { ...file, url, thumbnailUrl, status: "COMPLETE" });
	db.create("MediaLibraryItem", {
		// The owner may be the client.
		clientId: owner.clientId ?? owner.id,
		createdAt: now.toISOString(),
		file: { ...file, key },
		noteFileId: noteFile.id,
	});
	return noteFile;
}

const createFiles = (
	attachments: { url: string }[] | null | undefined,
	owner: Row,
	context: Context,
): Row[] => (attachments ?? []).map(({ url }) => createFile(url, owner, context));

/** Removes a note's deleted files from the client's media library. */
function removeFromMediaLibrary(files: readonly Row[], db: Records): void {
	for (const { id } of files)
		for (const item of db.where("MediaLibraryItem", "noteFileId", id)) db.remove(item);
}

/** The mutations for the notes of one type of owner, such as `Job`. They are the same for all five types. */
function noteMutationsOf(ownerType: string): Record<string, RootResolver> {
	const noteType = `${ownerType}Note`;
	const ownerName = ownerType.toLowerCase();
	return {
		[`${ownerName}CreateNote`]: ({ input, ...args }, context) => {
			const { db, me, now } = context;
			const owner = db.getOrThrow(ownerType, args[`${ownerName}Id`]);
			const note = db.create(noteType, {
				ownerId: owner.id,
				message: input.message,
				linkedTo: linksFrom(input.linkedTo),
				fileAttachments: createFiles(input.attachments, owner, context),
				createdById: me.id,
				createdAt: now.toISOString(),
			});
			return { note };
		},
		[`${ownerName}EditNote`]: ({ input }, context) => {
			const { db } = context;
			const note = db.getOrThrow(noteType, input.noteId);
			const filesBefore: Row[] = note.fileAttachments ?? [];
			const isDeleted = ({ id }: Row) => Boolean(input.attachmentsToDelete?.includes(id));
			removeFromMediaLibrary(filesBefore.filter(isDeleted), db);
			const keptFiles = filesBefore.filter((file) => !isDeleted(file));
			const { attachmentsToAdd } = input;
			const addedFiles = attachmentsToAdd?.length
				? createFiles(attachmentsToAdd, db.getOrThrow(ownerType, note.ownerId), context)
				: [];
			db.update(note, {
				message: input.message ?? undefined,
				linkedTo: input.linkedTo ? linksFrom(input.linkedTo) : undefined,
				fileAttachments: [...keptFiles, ...addedFiles],
			});
			return { note };
		},
		[`${ownerName}DeleteNote`]: ({ input }, { db }) => {
			const note = db.remove(db.getOrThrow(noteType, input.noteId));
			removeFromMediaLibrary(note.fileAttachments ?? [], db);
			return { note };
		},
		[`${ownerName}CreateNoteWaypoint`]: ({ noteId, input }, { db, me }) => {
			db.getOrThrow(noteType, noteId);
			db.create("Waypoint", { ...input, noteId, userId: me.id });
		},
	};
}

const urlOf = (file: Row, _: Fields, context: Context): string =>
	file.url ?? fileUrl(file.key, context);

/** Sample files get their address here, since it isn't known when they are created. */
export const fields: Domain["fields"] = {
	NoteFile: {
		url: urlOf,
		thumbnailUrl: (file, args, context) => {
			const isSamplePicture = file.key && file.contentType.startsWith("image/");
			return isSamplePicture ? urlOf(file, args, context) : file.thumbnailUrl;
		},
	},
};

export const mutation: Domain["mutation"] = {
	...noteMutationsOf("Client"),
	...noteMutationsOf("Request"),
	...noteMutationsOf("Quote"),
	...noteMutationsOf("Job"),
	...noteMutationsOf("Invoice"),
};

import type { Business } from "../../core/business";
import { instantInDays } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { sampleFile } from "../Client/sampleFiles";

/** The types of work with which a note is shared. */
const everywhere = { requests: true, quotes: true, jobs: true, invoices: true };
const jobsAndInvoices = { requests: false, quotes: false, jobs: true, invoices: true };
const nowhere = { requests: false, quotes: false, jobs: false, invoices: false };

interface SampleNote {
	ownerType: string;
	/** The owner's seed name. */
	ownerName: string | number;
	message: string;
	daysAgo: number;
	linkedTo?: typeof nowhere;
	/** Numbers of sample files. */
	files?: number[];
	isWrittenByClient?: boolean;
}

const notes: SampleNote[] = [
	{
		ownerType: "Client",
		ownerName: "Harriet Bloom",
		message: "Prefers the clippings left on the lawn.",
		daysAgo: 30,
		linkedTo: everywhere,
	},
	{
		ownerType: "Client",
		ownerName: "Harriet Bloom",
		message: "Spare key with the neighbour at 9716.",
		daysAgo: 12,
	},
	{
		ownerType: "Client",
		ownerName: "Harriet Bloom",
		message: "The gate from the lane, and the tap behind it.",
		daysAgo: 4,
		files: [1, 2],
		isWrittenByClient: true,
	},
	{
		ownerType: "Client",
		ownerName: "Harriet Bloom",
		message: "Beds as agreed with her.",
		daysAgo: 3,
		linkedTo: jobsAndInvoices,
		files: [5, 3, 9],
	},
	{
		ownerType: "Client",
		ownerName: "Desmond Achebe",
		message: "Bees by the shed: keep the trimmer away.",
		daysAgo: 20,
		linkedTo: everywhere,
	},
	{
		ownerType: "Job",
		ownerName: 101,
		message: "Blade height 3 inches until it rains.",
		daysAgo: 7,
	},
	{
		ownerType: "Quote",
		ownerName: 43,
		message: "Wants to start before the long weekend.",
		daysAgo: 2,
	},
	{
		ownerType: "Invoice",
		ownerName: 1023,
		message: "Paid half in cash, the rest next week.",
		daysAgo: 3,
	},
	{
		ownerType: "Request",
		ownerName: "Patio and planting beds",
		message: "Saw our truck in the neighbourhood.",
		daysAgo: 2,
	},
];

/** Enough notes for several pages. */
const walkThroughNotes = Array.from({ length: 300 }, (_, index): SampleNote => {
	const building = index + 1;
	const finding = building % 7 ? "all in order" : "two sprinkler heads to replace";
	return {
		ownerType: "Client",
		ownerName: "Northgate Property Management",
		message: `Walk-through of building ${building}: ${finding}.`,
		daysAgo: building,
	};
});

function createFile(db: Records, fileNumber: number, { files }: Business) {
	const { bytes, ...file } = sampleFile(fileNumber);
	const key = `note-${fileNumber}`;
	files.set(key, { type: file.contentType, bytes });
	const fields = { ...file, key, fileSize: bytes.length, status: "COMPLETE" };
	return db.create("NoteFile", fields, key);
}

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	/** Creates the note with this number among those of its owner. The number also decides its author and time. */
	const createNote = (note: SampleNote, number: number) => {
		const { ownerType, ownerName, message, daysAgo, linkedTo = nowhere, files } = note;
		const ownerId = idOf(ownerType, ownerName);
		const employeeId = idOf("User", number % 2 ? "dana" : "tom");
		const fields: Fields = {
			ownerId,
			message,
			linkedTo,
			createdById: note.isWrittenByClient ? ownerId : employeeId,
			createdAt: instantInDays(now, -daysAgo, 9 + (number % 8)),
		};
		if (files)
			fields.fileAttachments = files.map((fileNumber) => createFile(db, fileNumber, business));
		db.create(`${ownerType}Note`, fields, `${ownerName}/${number}`);
	};
	for (const note of notes) {
		const notesOfOwner = notes.filter(({ ownerName }) => ownerName === note.ownerName);
		createNote(note, notesOfOwner.indexOf(note));
	}
	for (const [index, note] of walkThroughNotes.entries()) createNote(note, index + 1);
};

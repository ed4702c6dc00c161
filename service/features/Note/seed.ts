import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { sampleFile } from "../Client/sampleFiles";

const everywhere = { requests: true, quotes: true, jobs: true, invoices: true };
const jobsAndInvoices = { requests: false, quotes: false, jobs: true, invoices: true };
const nowhere = { requests: false, quotes: false, jobs: false, invoices: false };

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	const note = (
		owner: string,
		name: string | number,
		message: string,
		days: number,
		linkedTo = nowhere,
		at_ = 0,
		more: Fields = {},
	) =>
		db.create(
			`${owner}Note`,
			{
				ownerId: idOf(owner, name),
				message,
				linkedTo,
				createdById: idOf("User", at_ % 2 ? "dana" : "tom"),
				createdAt: instantInDays(now, days, 9 + (at_ % 8)),
				...more,
			},
			`${name}/${at_}`,
		);
	note("Client", "Harriet Bloom", "Prefers the clippings left on the lawn.", -30, everywhere);
	note("Client", "Harriet Bloom", "Spare key with the neighbour at 9716.", -12, nowhere, 1);
	const files = (...all: number[]) =>
		all.map((position) => {
			const { bytes, ...file } = sampleFile(position);
			const key = `note-${position}`;
			business.files.set(key, { type: file.contentType, bytes });
			return db.create(
				"NoteFile",
				{ ...file, key, fileSize: bytes.length, status: "COMPLETE" },
				key,
			);
		});
	note(
		"Client",
		"Harriet Bloom",
		"The gate from the lane, and the tap behind it.",
		-4,
		nowhere,
		2,
		{
			createdById: idOf("Client", "Harriet Bloom"),
			fileAttachments: files(1, 2),
		},
	);
	note("Client", "Harriet Bloom", "Beds as agreed with her.", -3, jobsAndInvoices, 3, {
		fileAttachments: files(5, 3, 9),
	});
	note("Client", "Desmond Achebe", "Bees by the shed: keep the trimmer away.", -20, everywhere);
	note("Job", 101, "Blade height 3 inches until it rains.", -7);
	note("Quote", 43, "Wants to start before the long weekend.", -2);
	note("Invoice", 1023, "Paid half in cash, the rest next week.", -3);
	note("Request", "Patio and planting beds", "Saw our truck in the neighbourhood.", -2);
	for (let index = 1; index <= 300; index++)
		note(
			"Client",
			"Northgate Property Management",
			`Walk-through of building ${index}: ${index % 7 ? "all in order" : "two sprinkler heads to replace"}.`,
			-index,
			nowhere,
			index,
		);
};

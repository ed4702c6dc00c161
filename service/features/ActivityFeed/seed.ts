import { at } from "../../core/day";
import { decodeId, idOf } from "../../core/records";
import type { Fields, Seed } from "../../core/types";

export const needs = ["Client", "Invoice", "Job", "Note", "Quote", "Request", "Task", "User"];

export const seed: Seed["seed"] = (db, { now, business, large }) => {
	if (business.settings.empty) return;
	let count = 0;
	const happened = (
		by: string,
		action: string,
		[day, hour]: [number, number],
		[linkType, record]: [string?, string?],
		more: Fields = {},
	) => {
		const performer = db.all("User").find(({ name }) => name.full === by);
		count += 1;
		db.create(
			"ActivityFeedNotification",
			{
				performedBy: by,
				performedById: performer ? decodeId(performer.id) : null,
				action,
				performedAt: at(now, day, hour),
				linkType: linkType ?? null,
				linkId: record ? decodeId(record) : null,
				iconColor: "greyBlue",
				...more,
			},
			count,
		);
	};
	const visit = db.all("Visit").find((one) => one.isComplete && one.jobId === idOf("Job", 101));
	const photos = db.all("NoteFile").slice(0, 3);

	happened("Grace Oyelaran", "approved a quote", [-1, 19], ["quotes", idOf("Quote", 44)], {
		iconName: "quote",
		iconColor: "quote",
		secondaryTitle: "Playground sod",
		badgeText: "Approved",
		badgeColor: "green",
		type: "quote",
	});
	happened("Edith Sawchuk", "asked for changes", [-1, 20], ["quotes", idOf("Quote", 43)], {
		iconName: "quote",
		iconColor: "quote",
		secondaryTitle: "Hedge and tree work",
		preview: "Could you leave the lilac by the kitchen window as it is?",
		badgeText: "Changes requested",
		badgeColor: "yellow",
		type: "quote",
	});
	happened(
		"Vera Castillo",
		"sent a request",
		[-2, 8.5],
		["work_requests", idOf("Request", "Patio and planting beds")],
		{
			iconName: "request",
			iconColor: "request",
			type: "request",
		},
	);
	if (visit)
		happened("Dana Whitehorse", "completed a visit", [-2, 11], ["jobs", visit.jobId], {
			iconName: "visit",
			iconColor: "visit",
			clientName: "Harriet Bloom",
			type: "visit",
			additionalData: {
				__typename: "ActivityFeedCompletedVisitMetadata",
				visitId: decodeId(visit.id),
			},
		});
	happened(
		"Dana Whitehorse",
		"added a note",
		[-3, 10],
		["clients", idOf("Client", "Harriet Bloom")],
		{
			iconName: "note",
			clientName: "Harriet Bloom",
			preview: "The gate from the lane, and the tap behind it.",
			attachments: photos,
			type: "note",
		},
	);
	happened("Harriet Bloom", "left a review", [-4, 17], [], {
		iconName: "starFill",
		iconColor: "yellow",
		preview: "Always on time, and the edges are perfect.",
		deepLink: "/reviews",
		type: "review",
	});
	happened(
		"Tom Lindqvist",
		"created a client",
		[-5, 14],
		["clients", idOf("Client", "Sofia Lindgren")],
		{
			iconName: "clients",
			clientName: "Sofia Lindgren",
			type: "client",
		},
	);
	happened("Maya Okafor", "sent an invoice", [-5, 15], ["invoices", idOf("Invoice", 1022)], {
		iconName: "invoice",
		clientName: "Harriet Bloom",
		type: "invoice",
	});
	happened("Brisko", "has a tip: let clients book you online", [-6, 9], [], {
		iconName: "reminder",
	});
	if (!large) return;
	for (let index = 0; index < 992; index++)
		happened(
			index % 2 ? "Tom Lindqvist" : "Dana Whitehorse",
			"added a note",
			[-7 - Math.floor(index / 20), 8 + (index % 9)],
			["clients", idOf("Client", "Harriet Bloom")],
			{ iconName: "note", clientName: "Harriet Bloom", preview: `Note ${index + 1}` },
		);
};

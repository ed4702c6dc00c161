import { decodeId, type Records } from "../../core/records";
import type { Fields, Row } from "../../core/types";
import { nameOf } from "../Client/domain";

/** How links name the types of records. */
const linkTypes: Record<string, string> = {
	Client: "clients",
	Invoice: "invoices",
	Job: "jobs",
	Quote: "quotes",
	Request: "work_requests",
};

const badges: Record<string, Fields> = {
	"approved a quote": { badgeText: "Approved", badgeColor: "green" },
	"asked for changes": { badgeText: "Changes requested", badgeColor: "yellow" },
};

/** The feed's entry for what a user has done to a record. Without a user, the record's client has done it. */
export function entryOf(action: string, record: Row, db: Records, by?: Row): Fields {
	const isNote = record.__typename.endsWith("Note");
	const type = isNote ? "note" : record.__typename.toLowerCase();
	// A note opens the record that it is on, and a visit's entry names its job, too.
	const opened = db.get(record.ownerId ?? record.jobId) ?? record;
	const client = db.get(opened.clientId) ?? opened;
	return {
		action,
		type,
		performedBy: by ? by.name.full : nameOf(client),
		performedById: by ? decodeId(by.id) : null,
		clientName: by ? nameOf(client) : null,
		secondaryTitle: opened === client ? null : opened.title,
		linkType: linkTypes[opened.__typename],
		linkId: decodeId(opened.id),
		iconName: type === "client" ? "clients" : type,
		iconColor: ["quote", "request", "visit"].includes(type) ? type : "greyBlue",
		...(isNote && { preview: record.message, attachments: record.fileAttachments }),
		...(type === "visit" && {
			additionalData: {
				__typename: "ActivityFeedCompletedVisitMetadata",
				visitId: decodeId(record.id),
			},
		}),
		...badges[action],
	};
}

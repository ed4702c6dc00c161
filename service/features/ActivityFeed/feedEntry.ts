import { decodeId, type Records } from "../../core/records";
import type { Fields, Row } from "../../core/types";
import { clientNameOf } from "../Client/domain";

/** How links name the types of records. */
const linkTypes: Record<string, string> = {
	Client: "clients",
	Invoice: "invoices",
	Job: "jobs",
	Quote: "quotes",
	Request: "work_requests",
};

/** By the entry's action. */
const badges: Record<string, Fields> = {
	"approved a quote": { badgeText: "Approved", badgeColor: "green" },
	"asked for changes": { badgeText: "Changes requested", badgeColor: "yellow" },
};

interface Activity {
	action: string;
	/** What was created or changed. */
	record: Row;
	/** Who has done it; without a user, the record's client has. */
	user?: Row;
}

/** The feed's entry for what a user or a client has done to a record. */
export function feedEntryFor({ action, record, user }: Activity, db: Records): Fields {
	const isNote = record.__typename.endsWith("Note");
	const type = isNote ? "note" : record.__typename.toLowerCase();
	// A note opens the record that it is on, and a visit's entry names its job, too.
	const linkedRecord = db.get(record.ownerId ?? record.jobId) ?? record;
	const client = db.get(linkedRecord.clientId) ?? linkedRecord;
	return {
		action,
		type,
		performedBy: user ? user.name.full : clientNameOf(client),
		performedById: user ? decodeId(user.id) : null,
		clientName: user ? clientNameOf(client) : null,
		secondaryTitle: linkedRecord === client ? null : linkedRecord.title,
		linkType: linkTypes[linkedRecord.__typename],
		linkId: decodeId(linkedRecord.id),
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

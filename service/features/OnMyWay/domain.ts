import { UserError } from "../../core/errors";
import { idOf, type Records } from "../../core/records";
import type { Domain, Fields, Row } from "../../core/types";
import { visitReminder } from "../ArrivalWindow/visitReminder";
import { conversationWith } from "../SmsCommunication/conversations";

const TEMPLATE =
	"Hi! {{COMPANY_NAME}} is on the way and will be there in about {{ETA_MINUTES}} minutes. Questions? Call {{CONTACT_NUMBER}}.";

const onMyWayNotification = (id: string) => ({
	id,
	templates: {
		nodes: [
			{
				__typename: "MessageTemplateSMS",
				id: idOf("MessageTemplateSMS", "on my way"),
				name: "On my way",
				deliveryMethod: "SMS",
				message: { current: TEMPLATE, default: TEMPLATE },
			},
		],
	},
});

export const query: Domain["query"] = {
	clientNotification: ({ id }, { db }) =>
		id === "VISIT_REMINDER" ? visitReminder(db) : onMyWayNotification(id),
};

/** A visit has the client of its job, an assessment that of its request. */
function clientOfAppointment(appointment: Row | undefined, db: Records): Row | undefined {
	const jobOrRequest = db.get(appointment?.jobId ?? appointment?.requestId);
	return db.get(appointment?.clientId ?? jobOrRequest?.clientId);
}

/** The number of a client or a contact that gets text messages: the primary one, if it is among several. */
function textNumberOf(person: Row | undefined): string | undefined {
	const phones: Fields[] = person?.phones?.filter(({ smsAllowed }: Fields) => smsAllowed) ?? [];
	const phone = phones.find(({ primary }) => primary) ?? phones[0];
	return phone?.number;
}

export const mutation: Domain["mutation"] = {
	/** Stores the message with its client, and in the conversations of those who get it. */
	sendOnMyWayMessage: ({ input, appointmentId }, { db, me, now }) => {
		const client = clientOfAppointment(db.get(appointmentId), db);
		const recipients: (Row | undefined)[] = input.contactIds?.map(db.get) ?? [client];
		const numbers = recipients.flatMap((recipient) => textNumberOf(recipient) ?? []);
		if (!numbers.length) throw new UserError("contactIds", "Nobody there receives text messages");
		db.create("OnMyWayMessage", {
			...input,
			appointmentId,
			clientId: client?.id,
			createdAt: now.toISOString(),
		});
		for (const number of numbers)
			db.create("TextMessage", {
				conversationId: conversationWith(db, number).id,
				content: input.message,
				direction: "OUTBOUND",
				userId: me.id,
			});
		return {};
	},
};

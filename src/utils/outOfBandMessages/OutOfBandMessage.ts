import type { PushMessage } from "@/platform/push";
import { recordError } from "@/utils/logging";
import { isRecord } from "@/utils/typeGuards";
import { OutOfBandMessageList, type OutOfBandPayload } from "./OutOfBandMessageList";

function parse(json: string): OutOfBandPayload {
	const payload: unknown = JSON.parse(json);
	if (!isRecord(payload) || !isRecord(payload.data) || typeof payload.data.id !== "string")
		throw new Error("A message without an id");
	const { message, startAt } = payload.data;
	// The list is sorted by start date, and an invalid date would hide the messages after it.
	if (payload.action !== "delete" && (typeof message !== "string" || !isDate(startAt)))
		throw new Error("A message without a text or a start");
	return payload as unknown as OutOfBandPayload;
}

const isDate = (text: unknown) => typeof text === "string" && !Number.isNaN(Date.parse(text));

export const OutOfBandMessage = {
	/** Stores, replaces or deletes one message. Never throws. */
	handleOutOfBandMessage({ data }: PushMessage): void {
		if (!data?.json) return;
		try {
			const payload = parse(data.json);
			if (payload.action === "delete") return OutOfBandMessage.deleteOutOfBandMessage(payload);
			const list = new OutOfBandMessageList();
			list.addToList(payload);
			list.writeToStorage();
		} catch (error) {
			recordError(error);
		}
	},

	deleteOutOfBandMessage({ data }: Pick<OutOfBandPayload, "data">): void {
		const list = new OutOfBandMessageList();
		list.deleteFromList(data.id);
		list.writeToStorage();
	},
};

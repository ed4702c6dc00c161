import type { PushMessage } from "@/platform/push";
import { recordError } from "@/utils/logging";
import { OutOfBandMessageList, type OutOfBandPayload } from "./OutOfBandMessageList";

function parsePayload(json: string): OutOfBandPayload {
	const payload: Partial<OutOfBandPayload> | null = JSON.parse(json);
	const data: Partial<OutOfBandPayload["data"]> | undefined = payload?.data;
	if (typeof data?.id !== "string") throw new Error("A message without an id");
	const isComplete = typeof data.message === "string" && isDate(data.startAt);
	if (payload?.action !== "delete" && !isComplete)
		throw new Error("A message without a text or a start");
	return payload as OutOfBandPayload;
}

/** The list is sorted by start date, and an invalid date would hide the messages after it. */
const isDate = (text: unknown) => typeof text === "string" && !Number.isNaN(Date.parse(text));

export const OutOfBandMessage = {
	/** Stores, replaces or deletes one message. Never throws. */
	handleOutOfBandMessage({ data }: PushMessage): void {
		if (!data?.json) return;
		try {
			const payload = parsePayload(data.json);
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

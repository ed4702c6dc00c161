import { unconfirmedRequests } from "@/utils/storage";

/** A text whose outcome isn't known yet. */
interface UnconfirmedText {
	/** Its `clientGeneratedId`. */
	id: string;
	text: string;
	/** By the phone's clock, in milliseconds. */
	sentAt: number;
}

const getRecordName = (conversationId: string) => `texts ${conversationId}`;

const readTexts = (conversationId: string) =>
	unconfirmedRequests.read<readonly UnconfirmedText[]>(getRecordName(conversationId)) ?? [];

/** The ids of the texts that the running app has sent or searched for itself. */
const handledIds = new Set<string>();

/** The unconfirmed texts of each conversation, stored because the phone may end the app before their outcome is known. */
export const unconfirmedTexts = {
	add(conversationId: string, text: UnconfirmedText): void {
		handledIds.add(text.id);
		const texts = [...readTexts(conversationId), text];
		// The text is sent even if there is no room to store it: the record only helps after a restart.
		unconfirmedRequests.write(getRecordName(conversationId), texts);
	},

	remove(conversationId: string, id: string): void {
		const remainingTexts = readTexts(conversationId).filter((text) => text.id !== id);
		const recordName = getRecordName(conversationId);
		if (remainingTexts.length > 0) unconfirmedRequests.write(recordName, remainingTexts);
		else unconfirmedRequests.remove(recordName);
	},

	/** Returns the texts that an earlier run of the app has left, each only once. They stay stored until `remove`. */
	takeFromEarlierRun(conversationId: string): readonly UnconfirmedText[] {
		const earlierTexts = readTexts(conversationId).filter(({ id }) => !handledIds.has(id));
		for (const { id } of earlierTexts) handledIds.add(id);
		return earlierTexts;
	},
};

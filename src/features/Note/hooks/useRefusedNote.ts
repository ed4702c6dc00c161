import { useIntl } from "react-intl";
import type { HandleNoteError } from "@/components/NoteList";
import { decisionReasonIn } from "@/graphql/offline";
import { findRefusedNote, isOutOfReach, markReadAndKeepNotes } from "@/modules/OfflineWrites";
import type { NotePayload } from "../utils/noteMutations";
import { messages } from "./messages";

const CARD_NUMBER = "noteMessageCreditCardNumberDetected";

/**
 * Shows above the notes why the service refused one, long after its editor has closed. On another screen, the user is
 * told there.
 */
export function useRefusedNote(handleNoteError: HandleNoteError) {
	const { formatMessage } = useIntl();
	return (tempId: string, { data, error }: { data?: NotePayload | null; error?: Error }) => {
		const refused = findRefusedNote(tempId);
		// The record is gone, and its list of notes too. An app-wide message says so, and where the note is now.
		if (refused && isOutOfReach(refused[1])) return;
		// It is unknown whether the note has arrived. An app-wide question asks the user.
		if (decisionReasonIn(refused?.[1].refusal?.messages)) return;
		const refusals = data?.data?.userErrors ?? [];
		const hasCardNumber = refusals.some(({ path }) => path.join(".") === CARD_NUMBER);
		const reason = refusals.map(({ message }) => message).join("\n") || error?.message;
		const isSeen = handleNoteError(
			hasCardNumber
				? formatMessage(messages.pciComplianceCreditCardDetectedError)
				: [formatMessage(messages.refused), reason].filter(Boolean).join("\n"),
		);
		if (isSeen && refused) markReadAndKeepNotes([refused]);
	};
}

import { useIntl } from "react-intl";
import type { HandleNoteError } from "@/components/NoteList";
import { decisionReasonIn } from "@/graphql/offline";
import { findRefusedNote, isOutOfReach, markReadAndKeepNotes } from "@/modules/OfflineWrites";
import type { NotePayload } from "../utils/noteMutations";
import { messages } from "./messages";

const CARD_NUMBER_ERROR_PATH = "noteMessageCreditCardNumberDetected";

/**
 * Shows above the notes why the service refused one, long after its editor has closed. On another screen, the user is
 * told there.
 */
export function useRefusedNote(handleNoteError: HandleNoteError) {
	const { formatMessage } = useIntl();
	return (tempId: string, { data, error }: { data?: NotePayload | null; error?: Error }) => {
		const refusedNote = findRefusedNote(tempId);
		const [, write] = refusedNote ?? [];
		// The record is gone, and its list of notes too. An app-wide message says so, and where the note is now.
		if (write && isOutOfReach(write)) return;
		// It is unknown whether the note has arrived. An app-wide question asks the user.
		if (decisionReasonIn(write?.refusal?.messages)) return;

		const userErrors = data?.data?.userErrors ?? [];
		const hasCardNumber = userErrors.some(({ path }) => path.join(".") === CARD_NUMBER_ERROR_PATH);
		const reason = userErrors.map(({ message }) => message).join("\n") || error?.message;
		const text = hasCardNumber
			? formatMessage(messages.pciComplianceCreditCardDetectedError)
			: [formatMessage(messages.refused), reason].filter(Boolean).join("\n");
		const isVisible = handleNoteError(text);
		if (isVisible && refusedNote) markReadAndKeepNotes([refusedNote]);
	};
}

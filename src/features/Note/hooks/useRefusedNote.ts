import { useIntl } from "react-intl";
import type { HandleNoteError } from "@/components/NoteList";
import type { NotePayload } from "../utils/noteMutations";
import { messages } from "./messages";

const CARD_NUMBER = "noteMessageCreditCardNumberDetected";

/** Says above the notes why the service refused one, long after its editor has closed. */
export function useRefusedNote(handleNoteError: HandleNoteError) {
	const { formatMessage } = useIntl();
	return ({ data, error }: { data?: NotePayload | null; error?: Error }) => {
		const refusals = data?.data?.userErrors ?? [];
		const hasCardNumber = refusals.some(({ path }) => path.join(".") === CARD_NUMBER);
		handleNoteError(
			hasCardNumber
				? formatMessage(messages.pciComplianceCreditCardDetectedError)
				: refusals.map(({ message }) => message).join("\n") || error?.message,
		);
	};
}

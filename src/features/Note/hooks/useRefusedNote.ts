import { useIntl } from "react-intl";
import type { HandleNoteError, ObjectViewContext } from "@/components/NoteList";
import { LocalCacheKeys, useLocalCache } from "@/providers/LocalCache";
import type { NoteFormValues } from "../utils/noteForm";
import type { NotePayload } from "../utils/noteMutations";
import { messages } from "./messages";

const CARD_NUMBER = "noteMessageCreditCardNumberDetected";

/**
 * For a note that the service refuses long after its editor has closed: the person is told above the
 * notes, and finds what he wrote behind "Add Note".
 */
export function useRefusedNote({ id }: ObjectViewContext, handleNoteError: HandleNoteError) {
	const { formatMessage } = useIntl();
	const draft = useLocalCache(LocalCacheKeys.NOTE_DRAFT, { id });

	return (values: NoteFormValues, answer: { data?: NotePayload | null; error?: Error }) => {
		const refusals = answer.data?.data?.userErrors ?? [];
		const hasCardNumber = refusals.some(({ path }) => path.join(".") === CARD_NUMBER);
		handleNoteError(
			hasCardNumber
				? formatMessage(messages.pciComplianceCreditCardDetectedError)
				: refusals.map(({ message }) => message).join("\n") || answer.error?.message,
		);
		// He may have begun the next note meanwhile.
		const begun = draft.applyFromLocalCache() as Partial<NoteFormValues> | undefined;
		draft.setLocalCache({
			...values,
			message: [values.message, begun?.message].filter(Boolean).join("\n\n"),
			attachmentsToAdd: [...(begun?.attachmentsToAdd ?? []), ...values.attachmentsToAdd],
		});
	};
}

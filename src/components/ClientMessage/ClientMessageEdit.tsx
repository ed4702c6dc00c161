import { EditableTextForm } from "@/components/EditableTextForm";
import { editMessages } from "./messages";

interface ClientMessageEditProps {
	record?: string;
	clientMessage?: string | null;
	/** Fetches the current text; undefined for a document that isn't saved yet. */
	fetchText?: () => Promise<string | null | undefined>;
	/** Rejects with a `FormSubmitError`. */
	onSave: (values: { message: string }) => Promise<unknown>;
	navigateBack: () => void;
	hasQuoteSignature?: () => Promise<boolean>;
}

/** Edits the message at the top of a quote or an invoice. */
export const ClientMessageEdit = ({
	clientMessage,
	hasQuoteSignature,
	...form
}: ClientMessageEditProps) => (
	<EditableTextForm
		{...form}
		name="message"
		text={clientMessage}
		hasSignature={hasQuoteSignature}
		messages={editMessages}
		testID="clientMessageInput"
	/>
);

import { EditableTextForm } from "@/components/EditableTextForm";
import { editMessages } from "./messages";

interface ClientMessageEditProps {
	record?: string;
	clientMessage?: string | null;
	/** As the service has it now; left out for a document that isn't saved yet. */
	fetchText?: () => Promise<string | null | undefined>;
	/** Rejects as a form's save does. */
	onSave: (values: { message: string }) => Promise<unknown>;
	navigateBack: () => void;
	hasQuoteSignature?: boolean;
}

/** Writes what the client reads first on a quote or an invoice. */
export const ClientMessageEdit = ({
	clientMessage,
	hasQuoteSignature,
	...form
}: ClientMessageEditProps) => (
	<EditableTextForm
		{...form}
		name="message"
		text={clientMessage}
		isSigned={hasQuoteSignature}
		messages={editMessages}
		testID="clientMessageInput"
	/>
);

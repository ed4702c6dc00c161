import { EditableTextForm } from "@/components/EditableTextForm";
import { editMessages } from "./messages";

interface ClientContractDisclaimerEditProps {
	record?: string;
	contractDisclaimer?: string | null;
	/** Fetches the current text; undefined for a document that isn't saved yet. */
	fetchText?: () => Promise<string | null | undefined>;
	/** Rejects with a `FormSubmitError`. */
	onSave: (values: { contractDisclaimer: string }) => Promise<unknown>;
	navigateBack: () => void;
	/** Whether the client has signed the quote by now. Undefined for one that isn't saved yet. */
	hasSignature?: () => Promise<boolean>;
}

/** Edits the terms below a quote or an invoice. */
export const ClientContractDisclaimerEdit = ({
	contractDisclaimer,
	hasSignature,
	...form
}: ClientContractDisclaimerEditProps) => (
	<EditableTextForm
		{...form}
		name="contractDisclaimer"
		text={contractDisclaimer}
		hasSignature={hasSignature}
		messages={editMessages}
		testID="clientContractDisclaimerInput"
	/>
);

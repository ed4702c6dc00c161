import { EditableTextForm } from "@/components/EditableTextForm";
import { editMessages } from "./messages";

interface ClientContractDisclaimerEditProps {
	record?: string;
	contractDisclaimer?: string | null;
	/** As the service has it now; left out for a document that isn't saved yet. */
	fetchText?: () => Promise<string | null | undefined>;
	/** Rejects as a form's save does. */
	onSave: (values: { contractDisclaimer: string }) => Promise<unknown>;
	navigateBack: () => void;
	/** The client has signed the quote. */
	hasSignature?: boolean;
}

/** Writes the terms under a quote or an invoice. */
export const ClientContractDisclaimerEdit = ({
	contractDisclaimer,
	hasSignature,
	...form
}: ClientContractDisclaimerEditProps) => (
	<EditableTextForm
		{...form}
		name="contractDisclaimer"
		text={contractDisclaimer}
		isSigned={hasSignature}
		messages={editMessages}
		testID="clientContractDisclaimerInput"
	/>
);

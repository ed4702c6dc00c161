import { ClientContractDisclaimerCard } from "@/components/ClientContractDisclaimer";
import { ClientMessageCard } from "@/components/ClientMessage";
import { useQuotePermissions } from "@/modules/CreateSources";
import {
	open,
	QUOTE_CONTRACT_DISCLAIMER_ROUTE,
	QUOTE_CREATE_CLIENT_MESSAGE_ROUTE,
	QUOTE_FILE_UPLOAD_ROUTE,
	QUOTE_INTRODUCTION_ROUTE,
	QUOTE_REVIEWS_ROUTE,
} from "@/navigation/routes";
import {
	FilesCard,
	FilesSectionType,
	IntroductionCard,
	ReviewsCard,
} from "../../../QuoteLayoutSections";
import { emptyIntroduction, useSetQuoteField, useWatchQuote } from "../formState";

/* The editors await `onSave`, so each section is written to the form before its editor closes. */

export function Introduction() {
	const setField = useSetQuoteField();
	const [content] = useWatchQuote({ name: ["introductionSection"] });
	return (
		<IntroductionCard
			content={content}
			onEdit={() =>
				open(QUOTE_INTRODUCTION_ROUTE, {
					content,
					onSave: async (editedContent) => setField("introductionSection", editedContent),
					onDelete: async () => setField("introductionSection", emptyIntroduction),
				})
			}
		/>
	);
}

const sectionTypes = {
	quoteAttachmentsSection: FilesSectionType.Attachments,
	quoteImagesSection: FilesSectionType.Images,
};

export function Files({ name }: { name: keyof typeof sectionTypes }) {
	const setField = useSetQuoteField();
	const [content] = useWatchQuote({ name: [name] });
	const type = sectionTypes[name];
	return (
		<FilesCard
			type={type}
			content={content}
			onEdit={() =>
				open(QUOTE_FILE_UPLOAD_ROUTE, {
					type,
					content,
					onSave: async (editedContent) => setField(name, editedContent),
					onDelete: async () => setField(name, { files: [] }),
				})
			}
		/>
	);
}

export function Reviews() {
	const setField = useSetQuoteField();
	const [content] = useWatchQuote({ name: ["reviewsSection"] });
	return (
		<ReviewsCard
			content={content}
			onEdit={() =>
				open(QUOTE_REVIEWS_ROUTE, {
					content,
					onSave: async (editedContent) => setField("reviewsSection", editedContent),
					onDelete: async () => setField("reviewsSection", { reviews: [] }),
				})
			}
		/>
	);
}

export function ClientMessage() {
	const setField = useSetQuoteField();
	const [message] = useWatchQuote({ name: ["clientMessage"] });
	return (
		<ClientMessageCard
			message={message}
			canEdit
			onEdit={() =>
				open(QUOTE_CREATE_CLIENT_MESSAGE_ROUTE, {
					message,
					onSave: async (values: { message: string }) => setField("clientMessage", values.message),
				})
			}
		/>
	);
}

export function ContractDisclaimer() {
	const setField = useSetQuoteField();
	const [contractDisclaimer] = useWatchQuote({ name: ["contractDisclaimer"] });
	const { canEditContractDisclaimer } = useQuotePermissions();
	if (!contractDisclaimer && !canEditContractDisclaimer) return null;
	return (
		<ClientContractDisclaimerCard
			contractDisclaimer={contractDisclaimer}
			canEdit={canEditContractDisclaimer}
			onEdit={() =>
				open(QUOTE_CONTRACT_DISCLAIMER_ROUTE, {
					contractDisclaimer,
					onSave: async (values: { contractDisclaimer: string }) =>
						setField("contractDisclaimer", values.contractDisclaimer),
				})
			}
		/>
	);
}

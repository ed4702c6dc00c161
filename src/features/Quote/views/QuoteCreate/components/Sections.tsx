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
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import {
	FilesCard,
	FilesSectionType,
	IntroductionCard,
	ReviewsCard,
} from "../../../QuoteLayoutSections";
import { emptyIntroduction, useSetQuoteField, useWatchQuote } from "../formState";

/* The editors await `onSave`, so each section is written to the form before its editor closes. */

/** Sections that aren't released yet aren't sent either. */
export const useSectionsTreatment = () => useFlags().flagStatus(FLAGS.AdvancedQuoteCustomization);

export function Introduction() {
	const write = useSetQuoteField();
	const [content] = useWatchQuote({ name: ["introductionSection"] });
	return (
		<IntroductionCard
			content={content}
			onEdit={() =>
				open(QUOTE_INTRODUCTION_ROUTE, {
					content,
					onSave: async (next) => write("introductionSection", next),
					onDelete: async () => write("introductionSection", emptyIntroduction),
				})
			}
		/>
	);
}

const files = {
	quoteAttachmentsSection: FilesSectionType.Attachments,
	quoteImagesSection: FilesSectionType.Images,
};

export function Files({ name }: { name: keyof typeof files }) {
	const write = useSetQuoteField();
	const [content] = useWatchQuote({ name: [name] });
	const type = files[name];
	return (
		<FilesCard
			type={type}
			content={content}
			onEdit={() =>
				open(QUOTE_FILE_UPLOAD_ROUTE, {
					type,
					content,
					onSave: async (next) => write(name, next),
					onDelete: async () => write(name, { files: [] }),
				})
			}
		/>
	);
}

export function Reviews() {
	const write = useSetQuoteField();
	const [content] = useWatchQuote({ name: ["reviewsSection"] });
	return (
		<ReviewsCard
			content={content}
			onEdit={() =>
				open(QUOTE_REVIEWS_ROUTE, {
					content,
					onSave: async (next) => write("reviewsSection", next),
					onDelete: async () => write("reviewsSection", { reviews: [] }),
				})
			}
		/>
	);
}

export function ClientMessage() {
	const write = useSetQuoteField();
	const [message] = useWatchQuote({ name: ["clientMessage"] });
	return (
		<ClientMessageCard
			message={message}
			canEdit
			onEdit={() =>
				open(QUOTE_CREATE_CLIENT_MESSAGE_ROUTE, {
					message,
					onSave: async (next: { message: string }) => write("clientMessage", next.message),
				})
			}
		/>
	);
}

export function ContractDisclaimer() {
	const write = useSetQuoteField();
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
					onSave: async (next: { contractDisclaimer: string }) =>
						write("contractDisclaimer", next.contractDisclaimer),
				})
			}
		/>
	);
}

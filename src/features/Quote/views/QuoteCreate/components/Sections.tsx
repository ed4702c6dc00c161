import { useFormContext } from "react-hook-form";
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
import { noIntroduction, type QuoteCreateFormState, useWatchQuote } from "../formState";

/** Writes what an editor hands back; an editor waits for it as it would for the service. */
function useWrite() {
	const { setValue } = useFormContext<QuoteCreateFormState>();
	return async <Name extends keyof QuoteCreateFormState>(
		name: Name,
		value: QuoteCreateFormState[Name],
	) => setValue(name, value as never, { shouldDirty: true });
}

/** Sections that aren't released yet are not sent either. */
export const useSectionsTreatment = () => useFlags().flagStatus(FLAGS.AdvancedQuoteCustomization);

export function Introduction() {
	const write = useWrite();
	const [content] = useWatchQuote({ name: ["introductionSection"] });
	return (
		<IntroductionCard
			content={content}
			onEdit={() =>
				open(QUOTE_INTRODUCTION_ROUTE, {
					content,
					onSave: (next) => write("introductionSection", next),
					onDelete: () => write("introductionSection", noIntroduction),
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
	const write = useWrite();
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
					onSave: (next) => write(name, next),
					onDelete: () => write(name, { files: [] }),
				})
			}
		/>
	);
}

export function Reviews() {
	const write = useWrite();
	const [content] = useWatchQuote({ name: ["reviewsSection"] });
	return (
		<ReviewsCard
			content={content}
			onEdit={() =>
				open(QUOTE_REVIEWS_ROUTE, {
					content,
					onSave: (next) => write("reviewsSection", next),
					onDelete: () => write("reviewsSection", { reviews: [] }),
				})
			}
		/>
	);
}

export function ClientMessage() {
	const write = useWrite();
	const [message] = useWatchQuote({ name: ["clientMessage"] });
	return (
		<ClientMessageCard
			message={message}
			canEdit
			onEdit={() =>
				open(QUOTE_CREATE_CLIENT_MESSAGE_ROUTE, {
					message,
					onSave: (next: { message: string }) => write("clientMessage", next.message),
				})
			}
		/>
	);
}

export function ContractDisclaimer() {
	const write = useWrite();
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
					onSave: (next: { contractDisclaimer: string }) =>
						write("contractDisclaimer", next.contractDisclaimer),
				})
			}
		/>
	);
}

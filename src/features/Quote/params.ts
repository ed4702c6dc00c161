import type { PaymentSettingsValues } from "@/features/PaymentSettings";
import type { QuoteViewTabScreenName } from "@/navigation/routes";
import type {
	FilesSectionContent,
	FilesSectionType,
	IntroductionSectionContent,
	ReviewsSectionContent,
} from "./QuoteLayoutSections/sectionContent";

/** What every editor of a quote's section gets: it saves nothing by itself. */
interface SectionEditor<Content> {
	content: Content;
	/** Rejects as a form's save does. */
	onSave: (content: Content) => Promise<unknown>;
	onDelete: () => Promise<unknown>;
	/** The client has signed, and a change takes the signature off. */
	hasQuoteSignature?: boolean;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		QuoteView: {
			quoteId: string;
			/** The tab to open on. */
			screen?: QuoteViewTabScreenName;
			/** Set by a pressed notice: the service knows something newer. */
			pushNotificationType?: string;
			showSampleResendOverlay?: boolean;
			/** Set after a new quote was saved without sending it. */
			shouldDisplaySaveOverlay?: boolean;
			/** Each new value fetches the quote anew. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
		QuoteEditClientMessage: { quoteId: string; message?: string | null; hasSignature?: boolean };
		QuoteCreateClientMessage: {
			message?: string | null;
			onSave: (values: { message: string }) => Promise<unknown>;
		};
		QuoteContractDisclaimer: {
			contractDisclaimer?: string | null;
			/** Rejects as a form's save does. */
			onSave: (values: { contractDisclaimer: string }) => Promise<unknown>;
			hasSignature?: boolean;
		};
		QuoteEditPaymentSettings: {
			acceptCreditCardPayment?: boolean | null;
			acceptBankPayment?: boolean | null;
			mandatoryPaymentMethodOnFile?: boolean | null;
			/** Rejects as a form's save does. */
			onSubmit: (values: PaymentSettingsValues) => Promise<unknown>;
			/** Left out, it goes back one screen. */
			onSuccess?: () => void;
		};
		QuoteIntroduction: SectionEditor<IntroductionSectionContent>;
		QuoteReviews: SectionEditor<ReviewsSectionContent>;
		QuoteFileUpload: SectionEditor<FilesSectionContent> & { type: FilesSectionType };
	}
}

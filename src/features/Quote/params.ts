import type { CustomFieldValue } from "@/components/CustomField";
import type { PaymentSettingsValues } from "@/features/PaymentSettings";
import type { Begun } from "@/modules/MadeFrom";
import type { QuoteViewTabScreenName } from "@/navigation/routes";
import type { QuoteDetailsChange } from "./hooks/useQuoteMutations";
import type { ChoiceSet } from "./QuoteChoiceSets/choiceSet";
import type {
	FilesSectionContent,
	FilesSectionType,
	IntroductionSectionContent,
	ReviewsSectionContent,
} from "./QuoteLayoutSections/sectionContent";
import type { DepositDefinition } from "./views/DepositEdit/DepositEdit";

interface QuoteDetails {
	title?: string | null;
	salesperson?: { id: string } | null;
	customFields: readonly CustomFieldValue[];
}

/** What every editor of a quote's section gets: it saves nothing by itself. */
interface SectionEditor<Content> {
	/** The quote's id, once it is saved. */
	record?: string;
	content: Content;
	/** Also gets what the editor began with, for a quote that others change as well. Rejects as a form's save does. */
	onSave: (content: Content, before?: Content) => Promise<unknown>;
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
			record?: string;
			contractDisclaimer?: string | null;
			/** As the service has it now; left out for a quote that isn't saved yet. */
			fetchText?: () => Promise<string | null | undefined>;
			/** Rejects as a form's save does. */
			onSave: (values: { contractDisclaimer: string }) => Promise<unknown>;
			hasSignature?: boolean;
		};
		QuoteEditPaymentSettings: {
			record?: string;
			acceptCreditCardPayment?: boolean | null;
			acceptBankPayment?: boolean | null;
			mandatoryPaymentMethodOnFile?: boolean | null;
			/** Rejects as a form's save does. */
			onSubmit: (values: PaymentSettingsValues) => Promise<unknown>;
			/** Left out, it goes back one screen. */
			onSuccess?: () => void;
		};
		QuoteIntroduction: Omit<SectionEditor<IntroductionSectionContent>, "onSave"> & {
			/** The description as the service has it now; left out for a quote that isn't saved yet. */
			fetchText?: () => Promise<string | null | undefined>;
			onSave: (
				content: IntroductionSectionContent,
				changes?: Partial<IntroductionSectionContent>,
			) => Promise<unknown>;
		};
		QuoteReviews: SectionEditor<ReviewsSectionContent>;
		QuoteDepositEdit: { quoteId: string; hasQuoteSignature?: boolean };
		QuoteCreateRequiredDeposit: {
			deposit?: Partial<DepositDefinition>;
			quoteTotal: number;
			onSave: (deposit: DepositDefinition) => unknown;
		};
		QuoteDetailsEdit: {
			record?: string;
			quoteDetails: QuoteDetails;
			/** With a loan on offer the work needs a title. */
			wisetackEligibilityInfo: {
				quoteTotal?: number;
				clientIsCompany?: boolean;
				deposit?: number;
			};
			/** Gets what was changed; rejects as a form's save does. */
			onSave: (changes: QuoteDetailsChange) => Promise<unknown>;
			loading?: boolean;
		};
		QuoteChoiceSet: {
			/** The screen stays when it rejects. */
			onSave: (set: ChoiceSet) => Promise<unknown>;
			/** The set to change. */
			initialFormValues?: ChoiceSet;
			/** Of the new quote: what is typed comes back with that one only. None is kept without it. */
			draftId?: string[];
			/** Products are about to be chosen for a new set. */
			onBegin?: () => void;
		};
		RequestedChanges: { quoteId: string };
		/** They go on to the new quote. */
		QuoteTemplateList:
			| { clientId?: string; propertyId?: string; requestId?: string; begun?: Begun }
			| undefined;
		QuoteFileUpload: SectionEditor<FilesSectionContent> & { type: FilesSectionType };
	}
}

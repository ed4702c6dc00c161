import {
	buildInitialCustomFieldArrayFromDefaults,
	type CustomFieldBlueprint,
	type CustomFieldValue,
} from "@/components/CustomField";
import type { PreviousDiscount } from "@/components/DiscountUpsert";
import type { CreatedTaxRate } from "@/components/TaxRateSelector";
import type { ClientCreateState } from "@/features/Client";
import type { UnsavedLineItem } from "@/features/LineItem";
import type { CostModifierTypeEnum } from "@/graphql/enums";
import type { PickedProperty, SelectedClient } from "@/modules/SelectClientAndProperty";
import { randomUUID } from "@/platform/uuid";
import { createTypedUseWatch, createTypedUseWrite } from "@/tessaline";
import type { ChoiceSet } from "../../QuoteChoiceSets/choiceSet";
import {
	type FilesSectionContent,
	type IntroductionSectionContent,
	noFile,
	type ReviewsSectionContent,
} from "../../QuoteLayoutSections";

/** What the form of a new quote holds. Every part of it reads and writes these by name. */
export interface QuoteCreateFormState {
	selectedClient?: SelectedClient;
	selectedProperty?: PickedProperty;
	/** Of a client who was typed in, once the service has him. */
	selectedClientId?: string;
	selectedPropertyId?: string;
	/** A client who is being typed in. */
	inlineClient?: ClientCreateState;
	title?: string;
	/** An empty text for nobody. */
	salespersonId?: string;
	customFields: CustomFieldValue[];
	lineItems: UnsavedLineItem[];
	choiceSets: ChoiceSet[];
	/** Keeps a quote that holds nothing yet for the options that somebody is choosing. */
	hasBegunChoiceSet?: boolean;
	/** Without a type it is a percentage, as a template may have it. */
	discount?: PreviousDiscount;
	taxRate?: CreatedTaxRate;
	/** Somebody chose the tax or took it away: another property doesn't change it. */
	isTaxSettled?: boolean;
	deposit?: { rate?: number; type?: CostModifierTypeEnum };
	clientMessage?: string;
	contractDisclaimer?: string;
	requestId?: string;
	quoteTemplateId?: string;
	/** Of this quote until it is saved, also after a restart: for its option sets and for analytics. */
	unsavedQuoteId?: string;
	introductionSection: IntroductionSectionContent;
	quoteImagesSection: FilesSectionContent;
	quoteAttachmentsSection: FilesSectionContent;
	reviewsSection: ReviewsSectionContent;
	allowPortelloCreditCardPayments?: boolean;
	allowPortelloAchPayments?: boolean;
	mandatoryPaymentMethodOnFile?: boolean;
}

export const noIntroduction: IntroductionSectionContent = { title: "", body: "", image: noFile };

export const DEFAULT_FORM_STATE: QuoteCreateFormState = {
	lineItems: [],
	customFields: [],
	introductionSection: noIntroduction,
	quoteAttachmentsSection: { files: [] },
	quoteImagesSection: { files: [] },
	reviewsSection: { reviews: [] },
	choiceSets: [],
};

export const useWatchQuote = createTypedUseWatch<QuoteCreateFormState>();
export const useWriteQuote = createTypedUseWrite<QuoteCreateFormState>();

/** A line that was made somewhere else. */
type CopiedLine = Partial<Omit<UnsavedLineItem, "quantity" | "unitPrice" | "cost">> & {
	name: string;
	quantity?: number | null;
	unitPrice?: number | null;
	cost?: number | null;
};

const copyLine = (item: CopiedLine): UnsavedLineItem => {
	const quantity = item.quantity ?? 1;
	const unitPrice = item.unitPrice ?? 0;
	const { __typename: _, ...copied } = item as CopiedLine & { __typename?: string };
	// One that has an id is known again by it at the next answer.
	const id = item.id ? `copy of ${item.id}` : randomUUID();
	return { ...copied, id, quantity, unitPrice, cost: quantity * unitPrice };
};

/** Those that the quote takes over from its request. */
export const copyLines = (lines: readonly CopiedLine[] = []): UnsavedLineItem[] =>
	lines.map(copyLine);

interface QuoteSources {
	account: { defaultQuotingContractDisclaimer?: string };
	customFieldConfigurations: readonly CustomFieldBlueprint[];
	client?: SelectedClient;
	salespersonId?: string;
	property?: PickedProperty;
	requestId?: string;
	quoteTemplateId?: string;
	template?: Partial<QuoteCreateFormState>;
	unsavedQuoteId: string;
	reviewsSection: ReviewsSectionContent;
	allowPortelloCreditCardPayments?: boolean;
	allowPortelloAchPayments?: boolean;
	mandatoryPaymentMethodOnFile?: boolean;
}

/** What a new quote starts from. */
export function createInitialQuote({
	account,
	customFieldConfigurations,
	client,
	property,
	salespersonId,
	requestId,
	quoteTemplateId,
	template,
	unsavedQuoteId,
	reviewsSection,
	...payments
}: QuoteSources): QuoteCreateFormState {
	return {
		...DEFAULT_FORM_STATE,
		contractDisclaimer: account.defaultQuotingContractDisclaimer,
		customFields: buildInitialCustomFieldArrayFromDefaults(customFieldConfigurations),
		selectedClient: client,
		selectedProperty: property,
		salespersonId,
		requestId,
		quoteTemplateId,
		unsavedQuoteId,
		...payments,
		reviewsSection,
		...template,
		isTaxSettled: Boolean(template?.taxRate),
		lineItems: copyLines(template?.lineItems),
	};
}

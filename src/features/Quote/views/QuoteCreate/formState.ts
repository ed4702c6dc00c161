import {
	buildInitialCustomFieldArrayFromDefaults,
	type CustomFieldBlueprint,
	type CustomFieldValue,
} from "@/components/CustomField";
import type { PreviousDiscount } from "@/components/DiscountUpsert";
import type { SelectableTaxRate } from "@/components/TaxRateSelector";
import type { ClientCreateState } from "@/features/Client";
import type { UnsavedLineItem } from "@/features/LineItem";
import type { CostModifierTypeEnum } from "@/graphql/enums";
import type { PickedProperty, SelectedClient } from "@/modules/SelectClientAndProperty";
import { createTypedUseSetField, createTypedUseWatch } from "@/tessaline";
import type { ChoiceSet } from "../../QuoteChoiceSets/choiceSet";
import {
	emptyFile,
	type FilesSectionContent,
	type IntroductionSectionContent,
	type ReviewsSectionContent,
} from "../../QuoteLayoutSections";

/** The values of the form for a new quote. Its components read and write them by name. */
export interface QuoteCreateFormState {
	selectedClient?: SelectedClient;
	selectedProperty?: PickedProperty;
	/** The id of a new client once the service has created it. */
	selectedClientId?: string;
	selectedPropertyId?: string;
	/** The details of a new client. */
	inlineClient?: ClientCreateState;
	title?: string;
	/** Empty for no salesperson. */
	salespersonId?: string;
	customFields: CustomFieldValue[];
	lineItems: UnsavedLineItem[];
	choiceSets: ChoiceSet[];
	/** Identifies the drafts of its choice sets. Stored once the user has begun one, also in an otherwise empty quote. */
	choiceSetsId?: string;
	/** Without a type it is a percentage, which templates may omit. */
	discount?: PreviousDiscount;
	taxRate?: SelectableTaxRate;
	/** The user has chosen or removed the tax, so it doesn't follow the property. */
	isTaxSettled?: boolean;
	deposit?: { rate?: number; type?: CostModifierTypeEnum };
	clientMessage?: string;
	contractDisclaimer?: string;
	requestId?: string;
	quoteTemplateId?: string;
	/** Identifies the quote until it is saved. */
	unsavedQuoteId?: string;
	introductionSection: IntroductionSectionContent;
	quoteImagesSection: FilesSectionContent;
	quoteAttachmentsSection: FilesSectionContent;
	reviewsSection: ReviewsSectionContent;
	allowPortelloCreditCardPayments?: boolean;
	allowPortelloAchPayments?: boolean;
	mandatoryPaymentMethodOnFile?: boolean;
}

export const emptyIntroduction: IntroductionSectionContent = {
	title: "",
	body: "",
	image: emptyFile,
};

export const DEFAULT_FORM_STATE: QuoteCreateFormState = {
	lineItems: [],
	customFields: [],
	introductionSection: emptyIntroduction,
	quoteAttachmentsSection: { files: [] },
	quoteImagesSection: { files: [] },
	reviewsSection: { reviews: [] },
	choiceSets: [],
};

export const useWatchQuote = createTypedUseWatch<QuoteCreateFormState>();
export const useSetQuoteField = createTypedUseSetField<QuoteCreateFormState>();

/** A line item of a request, template or other record. */
type SourceLineItem = Partial<Omit<UnsavedLineItem, "quantity" | "unitPrice" | "cost">> & {
	name: string;
	quantity?: number | null;
	unitPrice?: number | null;
	cost?: number | null;
};

function copyLineItem(item: SourceLineItem, index: number): UnsavedLineItem {
	const quantity = item.quantity ?? 1;
	const unitPrice = item.unitPrice ?? 0;
	const { __typename: _, ...copiedFields } = item as SourceLineItem & { __typename?: string };
	// Stable, so that the same line item is recognised after a refetch. Those of templates have no id.
	const id = `copy of ${item.id ?? index}`;
	return { ...copiedFields, id, quantity, unitPrice, cost: quantity * unitPrice };
}

/** Copies the line items of a request or template for the quote. */
export const copyLineItems = (lineItems: readonly SourceLineItem[] = []): UnsavedLineItem[] =>
	lineItems.map(copyLineItem);

interface QuoteSources {
	account: { defaultQuotingContractDisclaimer?: string };
	customFieldConfigurations: readonly CustomFieldBlueprint[];
	client?: SelectedClient;
	salespersonId?: string;
	property?: PickedProperty;
	requestId?: string;
	/** The request's title. The template's title replaces it, if there is one. */
	title?: string;
	quoteTemplateId?: string;
	template?: Partial<QuoteCreateFormState>;
	lineItems: UnsavedLineItem[];
	unsavedQuoteId: string;
	reviewsSection: ReviewsSectionContent;
	allowPortelloCreditCardPayments?: boolean;
	allowPortelloAchPayments?: boolean;
	mandatoryPaymentMethodOnFile?: boolean;
}

/** The initial values of a new quote. */
export function createInitialQuote({
	account,
	customFieldConfigurations,
	client,
	property,
	salespersonId,
	requestId,
	title,
	quoteTemplateId,
	template,
	lineItems,
	unsavedQuoteId,
	reviewsSection,
	...paymentSettings
}: QuoteSources): QuoteCreateFormState {
	return {
		...DEFAULT_FORM_STATE,
		contractDisclaimer: account.defaultQuotingContractDisclaimer,
		customFields: buildInitialCustomFieldArrayFromDefaults(customFieldConfigurations),
		selectedClient: client,
		selectedProperty: property,
		salespersonId,
		requestId,
		title,
		quoteTemplateId,
		unsavedQuoteId,
		...paymentSettings,
		reviewsSection,
		...template,
		isTaxSettled: Boolean(template?.taxRate),
		lineItems,
	};
}

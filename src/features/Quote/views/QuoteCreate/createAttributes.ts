import { customFieldCreateAttributes } from "@/components/CustomField";
import {
	mapImageToCreateAttributes,
	stringToCategory,
	type UnsavedLineItem,
} from "@/features/LineItem";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { idsOf } from "@/utils/mergeListChanges";
import {
	filesHasContent,
	introductionHasContent,
	reviewsHasContent,
} from "../../QuoteLayoutSections";
import type { QuoteCreateFormState } from "./formState";
import type { QuoteCreateAttributes } from "./useQuoteCreate.generated";

export const mapLineItemsToCreateAttributes = (
	lineItems: readonly UnsavedLineItem[],
	quoteMarginsEnabled: boolean,
) =>
	lineItems.map((item) => ({
		category: stringToCategory(item.category),
		description: item.description,
		name: item.name,
		quantity: item.quantity,
		taxable: item.taxable,
		optional: item.optional,
		recommended: item.recommended,
		textOnly: item.textOnly,
		unitPrice: item.unitPrice || 0,
		unitCost: quoteMarginsEnabled ? item.unitCost : undefined,
		image: mapImageToCreateAttributes(item.image),
	}));

/** Sends the sets and their options as two lists. Each option refers to its set by id. */
export function mapChoiceSetsToCreateAttributes(
	choiceSets: QuoteCreateFormState["choiceSets"],
	quoteMarginsEnabled: boolean,
	isQuoteChoiceSetsAvailable: boolean,
) {
	const sentSets = isQuoteChoiceSetsAvailable ? (choiceSets ?? []) : [];
	const sets = sentSets.map((set) => ({
		...set,
		// Stable across attempts, or a repeated save would look like a changed one.
		id: btoa(set.options[0]?.id ?? ""),
	}));
	return {
		choiceSets: sets.map(({ id, name }) => ({ id, name })),
		choiceSetLineItems: sets.flatMap(({ id, options }) =>
			mapLineItemsToCreateAttributes(options, quoteMarginsEnabled).map((option) => ({
				...option,
				choiceSetId: id,
				optional: true,
			})),
		),
	};
}

const { PERCENT } = CostModifierTypeEnum;

function getLayoutSections(
	values: Pick<
		QuoteCreateFormState,
		"introductionSection" | "quoteAttachmentsSection" | "quoteImagesSection" | "reviewsSection"
	>,
	treatment: string | undefined,
) {
	if (treatment !== "on" && treatment !== "wip") return undefined;
	const { introductionSection, quoteAttachmentsSection, quoteImagesSection, reviewsSection } =
		values;
	const { title, body, image } = introductionSection;
	const introduction = {
		title: title || undefined,
		body: body || undefined,
		imageSignedId: image.id || undefined,
	};
	const hasAllSections = treatment === "wip";
	const hasAttachments = hasAllSections && filesHasContent(quoteAttachmentsSection);
	const hasImages = hasAllSections && filesHasContent(quoteImagesSection);
	const hasReviews = hasAllSections && reviewsHasContent(reviewsSection);
	return {
		introductionSection: introductionHasContent(introductionSection) ? introduction : undefined,
		attachmentsSection: hasAttachments
			? { attachmentIds: idsOf(quoteAttachmentsSection.files).filter(Boolean) }
			: undefined,
		imagesSection: hasImages
			? { imageIds: idsOf(quoteImagesSection.files).filter(Boolean) }
			: undefined,
		reviewsSection: hasReviews
			? { reviewIds: idsOf(reviewsSection.reviews).filter(Boolean) }
			: undefined,
	};
}

interface QuoteSettings {
	quoteMarginsEnabled: boolean;
	allowPaymentToggling: boolean;
	isQuoteChoiceSetsAvailable: boolean;
	/** See `useSectionsTreatment`. */
	sectionsTreatment: string | undefined;
}

/** Either both are selected, or both were created by this form, so that a client never gets another one's property. */
export function getClientAndPropertyIds({
	selectedClient,
	selectedProperty,
	selectedClientId,
	selectedPropertyId,
}: QuoteCreateFormState) {
	if (selectedClient) return { clientId: selectedClient.id, propertyId: selectedProperty?.id };
	return { clientId: selectedClientId, propertyId: selectedPropertyId };
}

export function buildQuoteCreateAttributes(
	values: QuoteCreateFormState,
	ids: { clientId: string; propertyId: string },
	{
		quoteMarginsEnabled,
		allowPaymentToggling,
		isQuoteChoiceSetsAvailable,
		sectionsTreatment,
	}: QuoteSettings,
): QuoteCreateAttributes {
	const { discount, deposit } = values;
	const { choiceSets, choiceSetLineItems } = mapChoiceSetsToCreateAttributes(
		values.choiceSets,
		quoteMarginsEnabled,
		isQuoteChoiceSetsAvailable,
	);
	return {
		...ids,
		salespersonId: values.salespersonId || undefined,
		customFields: customFieldCreateAttributes(values.customFields),
		deposit: deposit && { rate: deposit.rate ?? 0, type: deposit.type ?? PERCENT },
		discount: discount && {
			rate: discount.discountRate ?? 0,
			type: discount.discountType ?? PERCENT,
		},
		lineItems: [
			...mapLineItemsToCreateAttributes(values.lineItems, quoteMarginsEnabled),
			...choiceSetLineItems,
		],
		choiceSets: choiceSets.length ? choiceSets : undefined,
		message: values.clientMessage,
		requestId: values.requestId,
		contractDisclaimer: values.contractDisclaimer,
		taxRateId: values.taxRate?.id,
		title: values.title,
		quoteTemplateId: values.quoteTemplateId,
		layoutSections: getLayoutSections(values, sectionsTreatment),
		...(allowPaymentToggling && {
			allowPortelloCreditCardPayments: values.allowPortelloCreditCardPayments,
			allowPortelloAchPayments: values.allowPortelloAchPayments,
			mandatoryPaymentMethodOnFile: values.mandatoryPaymentMethodOnFile,
		}),
	};
}

import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { LineItemImageFragment } from "@/graphql/documents";
import type { QuoteCreateFormState } from "./formState";
import type { QuoteTemplateDocument, QuoteTemplateQuery } from "./useQuoteTemplate.generated";

const QUOTE_TEMPLATE_QUERY: QuoteTemplateDocument = gql`
	query QuoteTemplate($templateId: EncodedId!) {
		quoteTemplate(id: $templateId) {
			id
			title
			message
			contractDisclaimer
			discount {
				rate
				type
			}
			deposit {
				rate
				type
			}
			taxRate {
				id
				name
				label
				tax
				default
				components {
					id
					label
					name
					tax
				}
			}
			lineItems {
				name
				description
				category
				quantity
				unitPrice
				unitCost
				taxable
				optional
				recommended
				textOnly
				image {
					...LineItemImage
				}
			}
		}
	}
	${LineItemImageFragment}
`;

const toFormState = (
	template: NonNullable<QuoteTemplateQuery["quoteTemplate"]>,
): Partial<QuoteCreateFormState> => {
	const { title, message, contractDisclaimer, discount, deposit, taxRate, lineItems } = template;
	const formFields = {
		title,
		clientMessage: message,
		contractDisclaimer,
		discount: discount?.rate && {
			discountRate: discount.rate,
			discountType: discount.type ?? undefined,
		},
		deposit: deposit?.rate && { rate: deposit.rate, type: deposit.type ?? undefined },
		taxRate,
		lineItems,
	};
	// Fields that the template leaves empty keep the form's defaults.
	return Object.fromEntries(Object.entries(formFields).filter(([, value]) => value));
};

/** The template's data that a new quote copies. */
export function useQuoteTemplate(templateId = "") {
	const { data, loading, error, refetch } = useQuery(QUOTE_TEMPLATE_QUERY, {
		variables: { templateId },
		fetchPolicy: "cache-and-network",
		skip: !templateId,
	});
	const quoteTemplate = data?.quoteTemplate ? toFormState(data.quoteTemplate) : undefined;
	return { loading, error, refetch, quoteTemplate };
}

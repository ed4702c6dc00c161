import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { fillIn } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { type QuoteCreateFormState, useWatchQuote } from "../formState";
import type { PropertyQuery, PropertyQueryVariables } from "./PropertyTax.generated";

export const PROPERTY_TAX_QUERY: TypedDocumentNode<PropertyQuery, PropertyQueryVariables> = gql`
	query property($propertyId: EncodedId!) {
		property(id: $propertyId) {
			id
			taxRate {
				default
				id
				label
				name
				tax
				components {
					id
					label
					name
					tax
				}
			}
		}
	}
`;

/** The tax rate of where the work is done. */
const usePropertyTaxQuery = (propertyId = "") =>
	useQuery(PROPERTY_TAX_QUERY, { variables: { propertyId }, skip: !propertyId }).data?.property;

/** Taxes the quote as its property is, until somebody chooses the tax or takes it away. */
export function PropertyTax() {
	const form = useLatest(useFormContext<QuoteCreateFormState>());
	const [selected] = useWatchQuote({ name: ["selectedProperty"] });
	const property = usePropertyTaxQuery(selected?.id);
	useEffect(() => {
		if (!property || form.current.getValues("isTaxSettled")) return;
		fillIn(form.current, { taxRate: property.taxRate ?? undefined });
	}, [property]);
	return null;
}

import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { useAccountContext } from "@/providers/Account";
import { useRefetchOnConnection } from "@/providers/NetInfo";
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
function usePropertyTaxQuery(propertyId = "") {
	const { data, error, refetch } = useQuery(PROPERTY_TAX_QUERY, {
		variables: { propertyId },
		skip: !propertyId,
	});
	useRefetchOnConnection(() => error && refetch().catch(() => undefined));
	return data?.property;
}

/**
 * Taxes the quote as its property is, until somebody chooses the tax or takes it away. The property of a
 * client who is typed in will be taxed as the business usually does.
 */
export function PropertyTax() {
	const form = useLatest(useFormContext<QuoteCreateFormState>());
	const { defaultTaxRate } = useAccountContext().account;
	const [selected] = useWatchQuote({ name: ["selectedProperty"] });
	const property = usePropertyTaxQuery(selected?.id);
	const isKnown = !selected || Boolean(property);
	const taxRate = (selected ? property?.taxRate : defaultTaxRate) ?? undefined;
	useEffect(() => {
		if (!isKnown || form.current.getValues("isTaxSettled")) return;
		fillIn(form.current, { taxRate });
		// A draft may hold another property's tax, which looks like a choice and isn't one.
		form.current.setValue("taxRate", taxRate);
	}, [isKnown, taxRate]);
	return null;
}

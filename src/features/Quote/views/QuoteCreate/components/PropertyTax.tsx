import { type ApolloClient, gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useIsPicking } from "@/modules/SelectClientAndProperty";
import { useAccountContext } from "@/providers/Account";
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

/** The property that the quote is taxed as, while no one has settled the tax. */
const getTaxedProperty = ({
	selectedClient,
	selectedProperty,
	isTaxSettled,
}: Pick<QuoteCreateFormState, "selectedClient" | "selectedProperty" | "isTaxSettled">) =>
	// Without a picked client the form may still hold the property of the one before.
	isTaxSettled || !selectedClient ? undefined : selectedProperty;

/**
 * What the quote's tax is by itself: as its property's. The property of a client who is typed in will be
 * taxed as the business usually does.
 */
export function usePropertyTax() {
	const { defaultTaxRate } = useAccountContext().account;
	const isPicking = [useIsPicking("selectedClient"), useIsPicking("selectedProperty")].some(
		Boolean,
	);
	const [selectedClient, selectedProperty, isTaxSettled] = useWatchQuote({
		name: ["selectedClient", "selectedProperty", "isTaxSettled"],
	});
	const taxed = getTaxedProperty({ selectedClient, selectedProperty, isTaxSettled });
	const { data, error, refetch } = useQuery(PROPERTY_TAX_QUERY, {
		variables: { propertyId: taxed?.id ?? "" },
		skip: !taxed,
	});
	const property = taxed && data?.property;
	return {
		propertyId: taxed?.id,
		taxRate: (taxed ? property?.taxRate : defaultTaxRate) ?? undefined,
		isKnown: Boolean(isTaxSettled) || (!isPicking && (!taxed || Boolean(property))),
		error: taxed && error,
		refetch,
	};
}

/** Taxes the quote as its property is, until somebody chooses the tax or takes it away. */
export function PropertyTax() {
	const form = useLatest(useFormContext<QuoteCreateFormState>());
	const { propertyId, taxRate, isKnown } = usePropertyTax();
	const [held] = useWatchQuote({ name: ["taxRate"] });
	// biome-ignore lint/correctness/useExhaustiveDependencies: another property may be taxed the same
	useEffect(() => {
		if (!isKnown || form.current.getValues("isTaxSettled")) return;
		fillIn(form.current, { taxRate });
		// A draft may hold another property's tax, which looks like a choice and isn't one. It comes after the
		// first frame.
		form.current.setValue("taxRate", taxRate);
	}, [isKnown, taxRate, propertyId, held?.id]);
	return null;
}

/** The quote with its property's tax, which may still be on its way when it is saved. Fails as a save does. */
export async function withPropertyTax(
	apollo: ApolloClient,
	values: QuoteCreateFormState,
): Promise<QuoteCreateFormState> {
	const taxed = getTaxedProperty(values);
	if (!taxed) return values;
	const { property } = await apolloFormSubmitPromise(() =>
		apollo.query({ query: PROPERTY_TAX_QUERY, variables: { propertyId: taxed.id } }),
	);
	return { ...values, taxRate: property?.taxRate ?? undefined };
}

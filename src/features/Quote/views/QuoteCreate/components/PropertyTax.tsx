import { type ApolloClient, gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useIsSelectionLoading } from "@/modules/SelectClientAndProperty";
import { useAccountContext } from "@/providers/Account";
import { fillIn } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { type QuoteCreateFormState, useWatchQuote } from "../formState";
import type { PropertyDocument } from "./PropertyTax.generated";

export const PROPERTY_TAX_QUERY: PropertyDocument = gql`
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

/** The property whose tax applies, unless the user has chosen the tax. */
const getTaxedProperty = ({
	selectedClient,
	selectedProperty,
	isTaxSettled,
}: Pick<QuoteCreateFormState, "selectedClient" | "selectedProperty" | "isTaxSettled">) =>
	// While no client is selected, the form may still hold the previous client's property.
	isTaxSettled || !selectedClient ? undefined : selectedProperty;

/** The quote's default tax: that of its property, or the business's default for a new client's property. */
export function usePropertyTax() {
	const { defaultTaxRate } = useAccountContext().account;
	const isSelectionLoading = [
		useIsSelectionLoading("selectedClient"),
		useIsSelectionLoading("selectedProperty"),
	].some(Boolean);
	const [selectedClient, selectedProperty, isTaxSettled] = useWatchQuote({
		name: ["selectedClient", "selectedProperty", "isTaxSettled"],
	});
	const taxed = getTaxedProperty({ selectedClient, selectedProperty, isTaxSettled });
	const { data, error, refetch } = useQuery(PROPERTY_TAX_QUERY, {
		variables: { propertyId: taxed?.id ?? "" },
		fetchPolicy: "cache-and-network",
		skip: !taxed,
	});
	const property = taxed && data?.property;
	return {
		propertyId: taxed?.id,
		taxRate: (taxed ? property?.taxRate : defaultTaxRate) ?? undefined,
		isKnown: Boolean(isTaxSettled) || (!isSelectionLoading && (!taxed || Boolean(property))),
		error: taxed && error,
		refetch,
	};
}

/** Keeps the property's tax in the form until the user chooses or removes the tax. */
export function PropertyTax() {
	const form = useLatest(useFormContext<QuoteCreateFormState>());
	const { propertyId, taxRate, isKnown } = usePropertyTax();
	const [held] = useWatchQuote({ name: ["taxRate"] });
	// biome-ignore lint/correctness/useExhaustiveDependencies: also runs if another property has the same tax rate
	useEffect(() => {
		if (!isKnown || form.current.getValues("isTaxSettled")) return;
		fillIn(form.current, { taxRate });
		// `fillIn` keeps a value that looks like the user's choice. A draft, which is restored after the first frame, may
		// hold another property's tax, so it is overwritten.
		form.current.setValue("taxRate", taxRate);
	}, [isKnown, taxRate, propertyId, held?.id]);
	return null;
}

/** Adds the property's tax, which may still be loading when the quote is saved. Rejects with a `FormSubmitError`. */
export async function withPropertyTax(
	apollo: ApolloClient,
	values: QuoteCreateFormState,
): Promise<QuoteCreateFormState> {
	const taxed = getTaxedProperty(values);
	if (!taxed) return values;
	const { property } = await apolloFormSubmitPromise(() =>
		apollo.query({
			query: PROPERTY_TAX_QUERY,
			variables: { propertyId: taxed.id },
			fetchPolicy: "network-only",
		}),
	);
	return { ...values, taxRate: property?.taxRate ?? undefined };
}

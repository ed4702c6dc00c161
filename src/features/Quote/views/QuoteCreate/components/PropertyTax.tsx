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
function getTaxedProperty({
	selectedClient,
	selectedProperty,
	isTaxSettled,
}: Pick<QuoteCreateFormState, "selectedClient" | "selectedProperty" | "isTaxSettled">) {
	// While no client is selected, the form may still contain the previous client's property.
	if (isTaxSettled || !selectedClient) return undefined;
	return selectedProperty;
}

/** The quote's default tax: that of its property, or the business's default for a new client's property. */
export function usePropertyTax() {
	const { defaultTaxRate } = useAccountContext().account;
	const isClientLoading = useIsSelectionLoading("selectedClient");
	const isPropertyLoading = useIsSelectionLoading("selectedProperty");
	const [selectedClient, selectedProperty, isTaxSettled] = useWatchQuote({
		name: ["selectedClient", "selectedProperty", "isTaxSettled"],
	});
	const taxedProperty = getTaxedProperty({ selectedClient, selectedProperty, isTaxSettled });
	const { data, error, refetch } = useQuery(PROPERTY_TAX_QUERY, {
		variables: { propertyId: taxedProperty?.id ?? "" },
		fetchPolicy: "cache-and-network",
		skip: !taxedProperty,
	});

	function isTaxKnown(): boolean {
		if (isTaxSettled) return true;
		if (isClientLoading || isPropertyLoading) return false;
		return !taxedProperty || Boolean(data?.property);
	}

	const taxRate = taxedProperty ? data?.property?.taxRate : defaultTaxRate;
	return {
		propertyId: taxedProperty?.id,
		taxRate: taxRate ?? undefined,
		isTaxKnown: isTaxKnown(),
		error: taxedProperty && error,
		refetch,
	};
}

/** Keeps the property's tax in the form until the user chooses or removes the tax. */
export function PropertyTax() {
	const form = useFormContext<QuoteCreateFormState>();
	const latestFormRef = useLatest(form);
	const { propertyId, taxRate, isTaxKnown } = usePropertyTax();
	const [formTaxRate] = useWatchQuote({ name: ["taxRate"] });
	// biome-ignore lint/correctness/useExhaustiveDependencies: also runs if another property has the same tax rate
	useEffect(() => {
		const { getValues, setValue } = latestFormRef.current;
		if (!isTaxKnown || getValues("isTaxSettled")) return;
		fillIn(latestFormRef.current, { taxRate });
		// `fillIn` keeps a value that looks like the user's choice. A draft, which is restored after the first frame, may
		// contain another property's tax, so it is overwritten.
		setValue("taxRate", taxRate);
	}, [isTaxKnown, taxRate, propertyId, formTaxRate?.id]);
	return null;
}

/** Adds the property's tax, which may still be loading when the quote is saved. Rejects with a `FormSubmitError`. */
export async function withPropertyTax(
	apollo: ApolloClient,
	values: QuoteCreateFormState,
): Promise<QuoteCreateFormState> {
	const taxedProperty = getTaxedProperty(values);
	if (!taxedProperty) return values;
	const { property } = await apolloFormSubmitPromise(() =>
		apollo.query({
			query: PROPERTY_TAX_QUERY,
			variables: { propertyId: taxedProperty.id },
			fetchPolicy: "network-only",
		}),
	);
	return { ...values, taxRate: property?.taxRate ?? undefined };
}

import { useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { DiscountUpsert, discountUpsertMessages } from "@/components/DiscountUpsert";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { TaxRateSelector, taxRateSelectorMessages } from "@/components/TaxRateSelector";
import { onRemoveDiscount } from "@/features/LineItem";
import { navigateBack, type RouteParams } from "@/navigation/routes";
import { useInvoiceEdits } from "./useInvoiceEdits";

function useTitle(title: string): void {
	const navigation = useNavigation();
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}

export const DiscountEdit = needsParams(["invoiceData"], () => {
	const { formatMessage } = useIntl();
	const { invoiceData, previousDiscountOptions } = useRoute()
		.params as RouteParams["InvoiceDiscountEdit"];
	const { handleDiscountChange } = useInvoiceEdits(invoiceData.id);
	useTitle(
		formatMessage(
			previousDiscountOptions?.discountRate
				? discountUpsertMessages.editDiscount
				: discountUpsertMessages.addDiscount,
		),
	);
	return (
		<DiscountUpsert
			workObjectSubtotal={invoiceData.amounts?.subtotal ?? 0}
			previousDiscountOptions={previousDiscountOptions}
			onSubmit={handleDiscountChange}
			onRemove={() => onRemoveDiscount(handleDiscountChange)}
			navigateBackToWorkObject={navigateBack}
		/>
	);
});

export const TaxRateSelectorView = needsParams(["invoiceData"], () => {
	const { formatMessage } = useIntl();
	const { invoiceData } = useRoute().params as RouteParams["InvoiceTaxRateSelector"];
	const { handleTaxRateChange } = useInvoiceEdits(invoiceData.id);
	useTitle(formatMessage(taxRateSelectorMessages.TaxRateSelector));
	return (
		<TaxRateSelector
			handleSubmit={({ id }) => handleTaxRateChange(id)}
			navigateBackToWorkObject={navigateBack}
			currentTaxRateId={invoiceData.taxDetails?.totalTaxRate?.id}
		/>
	);
});

import { useIntl } from "react-intl";
import { DiscountUpsert, discountUpsertMessages as messages } from "@/components/DiscountUpsert";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { navigateBack, useParams } from "@/navigation/routes";
import { onRemoveDiscount } from "../utils/invoiceCreate";

/** The discount of a quote, saved or not. The screen that opened it handles a change. */
export const QuoteDiscountEdit = needsParams(["onSubmit"], () => {
	const { formatMessage } = useIntl();
	const { onSubmit, onRemove, ...formProps } = useParams("QuoteDiscountEdit");
	const hasDiscount = (formProps.previousDiscountOptions?.discountRate ?? 0) > 0;
	useModalTitle(formatMessage(hasDiscount ? messages.editDiscount : messages.addDiscount));
	return (
		<DiscountUpsert
			{...formProps}
			onSubmit={async (discount) => onSubmit(discount)}
			onRemove={async () => onRemove()}
			navigateBackToWorkObject={navigateBack}
		/>
	);
});

/** The discount of an invoice that isn't saved yet. */
export const InvoiceCreateDiscountEdit = needsParams(["setDiscountOptions"], () => {
	const { formatMessage } = useIntl();
	const { subtotal, previousDiscountOptions, setDiscountOptions } = useParams(
		"InvoiceCreateDiscountEdit",
	);
	useModalTitle(formatMessage(messages.addDiscount));
	return (
		<DiscountUpsert
			workObjectSubtotal={subtotal}
			previousDiscountOptions={previousDiscountOptions}
			onSubmit={async (discount) => setDiscountOptions(discount)}
			onRemove={async () => onRemoveDiscount(setDiscountOptions)}
			navigateBackToWorkObject={navigateBack}
		/>
	);
});

import { useMemo } from "react";
import { useIntl } from "react-intl";
import {
	type InvoiceLineItem,
	LineItemsCard,
	LineItemUpsertEnum,
	useUnsavedLineItems,
} from "@/features/LineItem";
import {
	INVOICE_CREATE_LINE_ITEM_UPSERT_ROUTE,
	LINE_ITEM_SELECTOR_ROUTE,
	open,
} from "@/navigation/routes";
import { FormField } from "@/tessaline";
import { useDerivedInvoiceCreateFormState } from "../derivedState";
import { messages } from "../messages";
import { useAnalytics } from "../useAnalytics";

function useLineItemNavigation() {
	const { formatMessage } = useIntl();
	const { logAddLineItemPress, logAddLineItem } = useAnalytics();
	const { setLineItems, handleSelection } = useUnsavedLineItems<InvoiceLineItem>(() =>
		logAddLineItem(LineItemUpsertEnum.Add),
	);
	return useMemo(
		() => ({
			addLineItem() {
				logAddLineItemPress();
				open(LINE_ITEM_SELECTOR_ROUTE, {
					handleSelection,
					multiSelect: { addButtonText: formatMessage(messages.addToInvoice) },
					postSelectRoute: INVOICE_CREATE_LINE_ITEM_UPSERT_ROUTE,
					postSelectRouteParams: { setLineItems, addLineItemCallback: logAddLineItem },
				});
			},
			editLineItem: (lineItem: InvoiceLineItem) =>
				open(INVOICE_CREATE_LINE_ITEM_UPSERT_ROUTE, {
					lineItem,
					lineItemUpsertType: LineItemUpsertEnum.Edit,
					setLineItems,
				}),
		}),
		[formatMessage, logAddLineItemPress, logAddLineItem, setLineItems, handleSelection],
	);
}

/** The invoice's line items. At least one is required. */
export function LineItems() {
	const { formatMessage } = useIntl();
	const { addLineItem, editLineItem } = useLineItemNavigation();
	const { subtotal } = useDerivedInvoiceCreateFormState();
	return (
		<FormField
			name="lineItems"
			validations={{
				validate: (lineItems: readonly unknown[] | undefined) =>
					Boolean(lineItems?.length) || formatMessage(messages.lineItemsValidationError),
			}}
		>
			{(field, error) => (
				<LineItemsCard
					lineItems={field.value as InvoiceLineItem[]}
					subtotal={subtotal}
					handleOnAddLineItemPress={addLineItem}
					handleOnEditLineItemPress={editLineItem}
					error={error?.message}
				/>
			)}
		</FormField>
	);
}

import { useIntl } from "react-intl";
import { DiscountCard } from "@/components/DiscountCard";
import { LabeledAmount, LabeledAmountGroup } from "@/components/LabeledAmount";
import { TaxCard } from "@/components/TaxCard";
import { invoiceTermsMessages } from "@/features/LineItem";
import { useIsSelectionLoading } from "@/modules/SelectClientAndProperty";
import {
	INVOICE_CREATE_DISCOUNT_EDIT_ROUTE,
	INVOICE_CREATE_TAX_UPSERT_ROUTE,
	open,
} from "@/navigation/routes";
import { Card } from "@/tessaline";
import { buildDiscountData, useDerivedInvoiceCreateFormState } from "../derivedState";
import { useWatchInvoice, useWriteInvoice } from "../formState";

/** The rows from the discount to the total, calculated as the service will. */
export function Amounts() {
	const { formatMessage } = useIntl();
	const setField = useWriteInvoice();
	const [discount, taxRate] = useWatchInvoice({ name: ["discount", "taxRate"] });
	const { subtotal, discountToApply, taxToApply, total } = useDerivedInvoiceCreateFormState();
	// While another client is loading, the form still has the previous client's tax.
	const isTaxKnown = !useIsSelectionLoading("selectedClient");
	const appliedDiscount = buildDiscountData(discountToApply, discount);
	return (
		<>
			<DiscountCard
				discount={appliedDiscount}
				subtotal={subtotal}
				handleOnEditPress={() =>
					open(INVOICE_CREATE_DISCOUNT_EDIT_ROUTE, {
						previousDiscountOptions: appliedDiscount?.discountOptions,
						subtotal,
						setDiscountOptions: (discountOptions) => setField("discount", discountOptions),
					})
				}
			/>
			<TaxCard
				isTaxKnown={isTaxKnown}
				taxRateId={taxRate?.id}
				totalTaxLabel={taxRate && `${taxRate.name} - ${taxRate.tax}%`}
				totalTaxAmount={taxToApply}
				onTaxRateRemove={async () => setField("taxRate", undefined)}
				handleOnAddPress={() =>
					open(INVOICE_CREATE_TAX_UPSERT_ROUTE, {
						handleSubmit: (selectedTaxRate) =>
							selectedTaxRate && setField("taxRate", selectedTaxRate),
						currentTaxRateId: taxRate?.id,
					})
				}
			/>
			<Card>
				<LabeledAmountGroup hasTotal isLast>
					<LabeledAmount
						label={formatMessage(invoiceTermsMessages.invoiceTotalLabel)}
						amount={total}
						isAmountKnown={isTaxKnown}
						emphasis="strong"
					/>
				</LabeledAmountGroup>
			</Card>
		</>
	);
}

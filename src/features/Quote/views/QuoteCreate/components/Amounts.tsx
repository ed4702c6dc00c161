import { useIntl } from "react-intl";
import { DiscountCard } from "@/components/DiscountCard";
import { LabeledAmount, LabeledAmountGroup } from "@/components/LabeledAmount";
import { ErrorBanner } from "@/components/LoadAndError";
import { TaxCard } from "@/components/TaxCard";
import { CostModifierTypeEnum } from "@/graphql/enums";
import {
	open,
	QUOTE_CREATE_REQUIRED_DEPOSIT_ROUTE,
	QUOTE_DISCOUNT_EDIT_ROUTE,
	QUOTE_TAX_RATE_EDIT_ROUTE,
} from "@/navigation/routes";
import { Card } from "@/tessaline";
import { DepositCard } from "../../QuoteView/components/QuoteTab/DepositCard";
import { useDerivedQuoteCreateFormState } from "../derivedState";
import { type QuoteCreateFormState, useSetQuoteField, useWatchQuote } from "../formState";
import { messages } from "../messages";
import { usePropertyTax } from "./PropertyTax";

const { PERCENT, UNIT } = CostModifierTypeEnum;

/** The rows from the discount to the deposit, calculated as the service will. */
export function Amounts() {
	const { formatMessage } = useIntl();
	const setField = useSetQuoteField();
	const [discount, taxRate, deposit] = useWatchQuote({ name: ["discount", "taxRate", "deposit"] });
	const { subtotal, discountToApply, taxToApply, total, depositAmount } =
		useDerivedQuoteCreateFormState();
	const { isTaxKnown, error: taxError, refetch: refetchTax } = usePropertyTax();
	const isDepositPercentage = Boolean(deposit?.rate) && deposit?.type !== UNIT;

	function selectTaxRate(selectedTaxRate: QuoteCreateFormState["taxRate"]) {
		setField("taxRate", selectedTaxRate);
		setField("isTaxSettled", true);
	}

	const editDiscount = () =>
		open(QUOTE_DISCOUNT_EDIT_ROUTE, {
			workObjectSubtotal: subtotal,
			previousDiscountOptions: discount,
			onSubmit: (newDiscount) =>
				setField("discount", newDiscount.discountRate ? newDiscount : undefined),
			onRemove: () => setField("discount", undefined),
		});

	const editTaxRate = () =>
		open(QUOTE_TAX_RATE_EDIT_ROUTE, {
			handleSubmit: (newTaxRate) => newTaxRate && selectTaxRate(newTaxRate),
			currentTaxRateId: isTaxKnown ? taxRate?.id : undefined,
		});

	const editDeposit = () =>
		open(QUOTE_CREATE_REQUIRED_DEPOSIT_ROUTE, {
			deposit,
			quoteTotal: total,
			onSave: ({ rate, type }) => setField("deposit", { rate: rate ?? 0, type }),
		});

	return (
		<>
			<DiscountCard
				discount={
					discount && {
						discountAmount: discountToApply,
						discountOptions: {
							discountRate: discount.discountRate ?? 0,
							discountType: discount.discountType ?? PERCENT,
						},
					}
				}
				subtotal={subtotal}
				handleOnEditPress={editDiscount}
			/>
			<ErrorBanner error={taxError} onRetry={refetchTax} />
			<TaxCard
				isTaxKnown={isTaxKnown}
				taxRateId={taxRate?.id}
				totalTaxLabel={taxRate && `${taxRate.name} - ${taxRate.tax}%`}
				totalTaxAmount={taxToApply}
				onTaxRateRemove={async () => selectTaxRate(undefined)}
				handleOnAddPress={editTaxRate}
			/>
			<Card>
				<LabeledAmountGroup hasTotal>
					<LabeledAmount
						label={formatMessage(messages.totalLabel)}
						amount={total}
						isAmountKnown={isTaxKnown}
						emphasis="strong"
					/>
				</LabeledAmountGroup>
			</Card>
			<DepositCard
				depositAmount={depositAmount}
				// A percentage follows the total, which includes the tax.
				isAmountKnown={isTaxKnown || !isDepositPercentage}
				depositDefinition={deposit && { rate: deposit.rate ?? 0, type: deposit.type ?? PERCENT }}
				onEdit={editDeposit}
			/>
		</>
	);
}

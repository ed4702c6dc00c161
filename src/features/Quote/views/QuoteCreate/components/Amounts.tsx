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

/** The rows from the discount to the deposit, calculated as the service will. */
export function Amounts() {
	const { formatMessage } = useIntl();
	const write = useSetQuoteField();
	const [discount, taxRate, deposit] = useWatchQuote({ name: ["discount", "taxRate", "deposit"] });
	const { subtotal, discountToApply, taxToApply, total, depositAmount } =
		useDerivedQuoteCreateFormState();
	const { isKnown: isTaxKnown, error: taxError, refetch: refetchTax } = usePropertyTax();
	const writeTax = (next: QuoteCreateFormState["taxRate"]) => {
		write("taxRate", next);
		write("isTaxSettled", true);
	};
	const { PERCENT, UNIT } = CostModifierTypeEnum;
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
				handleOnEditPress={() =>
					open(QUOTE_DISCOUNT_EDIT_ROUTE, {
						workObjectSubtotal: subtotal,
						previousDiscountOptions: discount,
						onSubmit: (next) => write("discount", next.discountRate ? next : undefined),
						onRemove: () => write("discount", undefined),
					})
				}
			/>
			<ErrorBanner error={taxError} onRetry={refetchTax} />
			<TaxCard
				isKnown={isTaxKnown}
				taxRateId={taxRate?.id}
				totalTaxLabel={taxRate && `${taxRate.name} - ${taxRate.tax}%`}
				totalTaxAmount={taxToApply}
				onTaxRateRemove={async () => writeTax(undefined)}
				handleOnAddPress={() =>
					open(QUOTE_TAX_RATE_EDIT_ROUTE, {
						handleSubmit: (next) => next && writeTax(next),
						currentTaxRateId: isTaxKnown ? taxRate?.id : undefined,
					})
				}
			/>
			<Card>
				<LabeledAmountGroup hasTotal>
					<LabeledAmount
						label={formatMessage(messages.totalLabel)}
						amount={total}
						isKnown={isTaxKnown}
						emphasis="strong"
					/>
				</LabeledAmountGroup>
			</Card>
			<DepositCard
				depositAmount={depositAmount}
				isKnown={isTaxKnown || !deposit?.rate || deposit.type === UNIT}
				depositDefinition={deposit && { rate: deposit.rate ?? 0, type: deposit.type ?? PERCENT }}
				onEdit={() =>
					open(QUOTE_CREATE_REQUIRED_DEPOSIT_ROUTE, {
						deposit,
						quoteTotal: total,
						onSave: ({ rate, type }) => write("deposit", { rate: rate ?? 0, type }),
					})
				}
			/>
		</>
	);
}

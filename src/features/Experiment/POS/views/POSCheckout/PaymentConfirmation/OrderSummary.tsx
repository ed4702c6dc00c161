import { useIntl } from "react-intl";
import { View } from "react-native";
import { LabeledAmount } from "@/components/LabeledAmount";
import { TaxCard } from "@/components/TaxCard";
import { INVOICE_CREATE_TAX_UPSERT_ROUTE, open } from "@/navigation/routes";
import { buildThemedStyles } from "@/tessaline";
import type { ChosenTaxRate } from "../wizard";
import { messages } from "./messages";

interface Props {
	subtotal: number;
	taxAmount: number;
	total: number;
	selectedTaxRate?: ChosenTaxRate;
	onTaxRateChange: (taxRate?: ChosenTaxRate) => void;
}

export function OrderSummary({
	subtotal,
	taxAmount,
	total,
	selectedTaxRate,
	onTaxRateChange,
}: Props) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const openTaxRates = () =>
		open(INVOICE_CREATE_TAX_UPSERT_ROUTE, {
			handleSubmit: (taxRate) => taxRate && onTaxRateChange(taxRate),
			currentTaxRateId: selectedTaxRate?.id,
		});
	return (
		<View style={styles.summary}>
			<LabeledAmount label={formatMessage(messages.subtotal)} amount={subtotal} />
			<TaxCard
				taxRateId={selectedTaxRate?.id}
				totalTaxLabel={selectedTaxRate && `${selectedTaxRate.name} - ${selectedTaxRate.tax}%`}
				totalTaxAmount={taxAmount}
				onTaxRateRemove={async () => onTaxRateChange()}
				handleOnAddPress={openTaxRates}
			/>
			<LabeledAmount label={formatMessage(messages.total)} amount={total} emphasis="strong" />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	/** The rows have the screen's margin themselves. */
	summary: { marginTop: tokens["space-base"], marginHorizontal: -tokens["space-base"] },
}));

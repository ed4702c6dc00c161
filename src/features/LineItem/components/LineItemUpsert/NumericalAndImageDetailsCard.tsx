import type { ReactNode } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Heading, InputCurrency, InputDate, InputNumber } from "@/tessaline";
import { FieldGroup } from "./FieldGroup";
import { type LineItemFormValues, readAmount } from "./lineItemValues";
import { messages } from "./messages";

interface NumericalAndImageDetailsCardProps {
	/** The line item belongs to an instalment of a job's payment schedule. Its price is changed on the job. */
	hasProgressInvoice: boolean;
	showInvoiceDetails: boolean;
	textOnly: boolean;
	/** The field for the image, if the work object's line items have one. */
	image: ReactNode;
}

export function NumericalAndImageDetailsCardWrapper({
	hasProgressInvoice,
	showInvoiceDetails,
	textOnly,
	image,
}: NumericalAndImageDetailsCardProps) {
	const { formatMessage } = useIntl();
	return (
		<FieldGroup>
			{hasProgressInvoice || textOnly ? null : <PriceAndQuantity />}
			{showInvoiceDetails ? (
				<InputDate
					name="date"
					placeholder={formatMessage(messages.serviceDate)}
					clearable="always"
				/>
			) : null}
			{image && !hasProgressInvoice ? (
				<>
					<Heading level="subHeading">{formatMessage(messages.attachImage)}</Heading>
					{image}
				</>
			) : null}
		</FieldGroup>
	);
}

const DEFAULT_QUANTITY = 1;
const DEFAULT_PRICE = 0;
const isEmpty = (value: number | string | null | undefined) =>
	value === "" || value === null || value === undefined;

/** The fields for price and quantity. The line item's total is updated during typing. */
function PriceAndQuantity() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { getValues, setValue } = useFormContext<LineItemFormValues>();
	const setCost = (quantity: number, unitPrice: number) => setValue("cost", quantity * unitPrice);

	function getAmounts() {
		const { quantity, unitPrice } = getValues();
		return { quantity: readAmount(quantity), unitPrice: readAmount(unitPrice) };
	}

	function updateCostForPrice(typedPrice: number | string | undefined) {
		const { quantity = 0 } = getAmounts();
		setCost(quantity, readAmount(typedPrice) ?? 0);
	}

	function updateCostForQuantity(typedQuantity: number | string | undefined) {
		const quantity = typedQuantity ? readAmount(typedQuantity) : 0;
		const { unitPrice = 0 } = getAmounts();
		if (quantity !== undefined) setCost(quantity, unitPrice);
	}

	/** Empty fields get the value with which they are saved. */
	function fillEmptyFields() {
		const { quantity = DEFAULT_QUANTITY, unitPrice = DEFAULT_PRICE } = getAmounts();
		const values = getValues();
		if (isEmpty(values.unitPrice)) setValue("unitPrice", DEFAULT_PRICE);
		if (isEmpty(values.quantity)) setValue("quantity", DEFAULT_QUANTITY);
		setCost(quantity, unitPrice);
	}

	return (
		<View style={styles.row}>
			<View style={styles.half}>
				<InputCurrency
					name="unitPrice"
					placeholder={formatMessage(messages.lineItemUnitPriceLabel)}
					autoCorrect={false}
					selectTextOnFocus
					onChange={updateCostForPrice}
					onBlur={fillEmptyFields}
				/>
			</View>
			<View style={styles.half}>
				<InputNumber
					name="quantity"
					placeholder={formatMessage(messages.lineItemQuantityLabel)}
					autoCorrect={false}
					selectTextOnFocus
					onChange={updateCostForQuantity}
					onBlur={fillEmptyFields}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", gap: tokens["space-small"] },
	half: { flex: 1 },
}));

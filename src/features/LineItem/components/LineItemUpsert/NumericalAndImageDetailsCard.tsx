import type { ReactNode } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Heading, InputCurrency, InputDate, InputNumber } from "@/tessaline";
import { FieldGroup } from "./FieldGroup";
import { type LineItemFormValues, readAmount } from "./lineItemValues";
import { messages } from "./messages";

interface NumericalAndImageDetailsCardProps {
	/** An instalment of a job's payment schedule: its price is changed on the job. */
	hasProgressInvoice: boolean;
	showInvoiceDetails: boolean;
	textOnly: boolean;
	/** The picture, if lines have one. */
	image: ReactNode;
}

export function NumericalAndImageDetailsCardWrapper({
	hasProgressInvoice,
	image,
	...props
}: NumericalAndImageDetailsCardProps) {
	const { formatMessage } = useIntl();
	const serviceDate = props.showInvoiceDetails ? (
		<InputDate name="date" placeholder={formatMessage(messages.serviceDate)} clearable="always" />
	) : null;
	return (
		<FieldGroup>
			{hasProgressInvoice || props.textOnly ? null : <PriceAndQuantity />}
			{serviceDate}
			{image && !hasProgressInvoice ? (
				<>
					<Heading level="subHeading">{formatMessage(messages.attachImage)}</Heading>
					{image}
				</>
			) : null}
		</FieldGroup>
	);
}

/** The fields for price and quantity. The line's total is updated during typing. */
function PriceAndQuantity() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { getValues, setValue } = useFormContext<LineItemFormValues>();
	const setCost = (quantity: number, unitPrice: number) => setValue("cost", quantity * unitPrice);
	const held = () => {
		const { quantity, unitPrice } = getValues();
		return { quantity: readAmount(quantity), unitPrice: readAmount(unitPrice) };
	};

	/** Empty fields get the value with which they are saved. */
	function setCosts() {
		const { quantity = 1, unitPrice = 0 } = held();
		const values = getValues();
		if (values.unitPrice === "" || values.unitPrice == null) setValue("unitPrice", 0);
		if (values.quantity === "" || values.quantity == null) setValue("quantity", 1);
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
					onChange={(typed) => setCost(held().quantity ?? 0, readAmount(typed) ?? 0)}
					onBlur={setCosts}
				/>
			</View>
			<View style={styles.half}>
				<InputNumber
					name="quantity"
					placeholder={formatMessage(messages.lineItemQuantityLabel)}
					autoCorrect={false}
					selectTextOnFocus
					onChange={(typed) => {
						const quantity = typed ? readAmount(typed) : 0;
						if (quantity !== undefined) setCost(quantity, held().unitPrice ?? 0);
					}}
					onBlur={setCosts}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", gap: tokens["space-small"] },
	half: { flex: 1 },
}));

import { useState } from "react";
import { useIntl } from "react-intl";
import { InputNumber, Text } from "@/tessaline";
import { messages } from "./messages";

export function InputInvoiceNumber({ name }: { name: string }) {
	const { formatMessage } = useIntl();
	const [isFocused, setIsFocused] = useState(false);
	return (
		<>
			<InputNumber
				name={name}
				placeholder={formatMessage(messages.placeholderInvoiceNumber)}
				prefix={{ label: "#" }}
				validations={{ required: formatMessage(messages.validationRequiredNumber) }}
				onFocus={() => setIsFocused(true)}
				onBlur={() => setIsFocused(false)}
			/>
			{isFocused ? (
				<Text level="textSupporting" variation="interactive">
					{formatMessage(messages.invoiceNumberSubLabel)}
				</Text>
			) : null}
		</>
	);
}

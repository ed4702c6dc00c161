import { useIntl } from "react-intl";
import { Card, Content, InputNumber, InputText } from "@/tessaline";
import { messages } from "./messages";
import { validateTaxRate } from "./validateTaxRate";

export function TaxRateInputsCard() {
	const { formatMessage } = useIntl();
	return (
		<Card>
			<Content childSpacing="small">
				<InputText
					name="taxName"
					placeholder={formatMessage(messages.taxNameLabel)}
					autoFocus
					validations={{ required: formatMessage(messages.noTaxNameError) }}
				/>
				<InputNumber
					name="taxRate"
					placeholder={formatMessage(messages.taxRateLabel)}
					keyboard="decimal-pad"
					suffix={{ label: "%" }}
					validations={{ validate: (rate) => validateTaxRate(rate, formatMessage) }}
				/>
				<InputText
					name="taxDescription"
					placeholder={formatMessage(messages.taxDescriptionLabel)}
				/>
			</Content>
		</Card>
	);
}

import { useIntl } from "react-intl";
import { InputCurrency, InputDate, InputText } from "@/tessaline";
import { messages } from "./messages";

const MAX_TITLE_LENGTH = 255;
const MAX_TOTAL = 999_999.99;

/** What was bought, when, and for how much. */
export function ExpenseDetailsInput() {
	const { formatMessage } = useIntl();
	const title = formatMessage(messages.title);
	const description = formatMessage(messages.description);
	return (
		<>
			<InputText
				name="title"
				placeholder={title}
				accessibilityLabel={title}
				validations={{
					validate: (text: string | null | undefined) =>
						Boolean(text?.trim()) || formatMessage(messages.titleRequiredError),
					maxLength: {
						value: MAX_TITLE_LENGTH,
						message: formatMessage(messages.characterLimitError),
					},
				}}
			/>
			<InputText
				name="description"
				placeholder={description}
				accessibilityLabel={description}
				multiline
			/>
			<InputDate name="date" clearable="never" />
			<InputCurrency
				name="total"
				placeholder={formatMessage(messages.total)}
				maxDecimalPlaces={2}
				keyboard="decimal-pad"
				autoCorrect={false}
				validations={{
					min: { value: 0, message: formatMessage(messages.negativeNumberError) },
					max: { value: MAX_TOTAL, message: formatMessage(messages.totalAmountLimitError) },
				}}
			/>
		</>
	);
}

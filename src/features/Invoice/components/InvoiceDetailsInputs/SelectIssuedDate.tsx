import { useIntl } from "react-intl";
import { InputDate, Option, Select } from "@/tessaline";
import { CUSTOM_DATE, DATE_SENT } from "./dates";
import { messages } from "./messages";

interface SelectIssuedDateProps {
	selectorName: string;
	customDateName: string;
	showCustom: boolean;
	/** Called at each choice. */
	onSelectOption?: (field: "issued_date") => void;
}

export function SelectIssuedDate({
	selectorName,
	customDateName,
	showCustom,
	onSelectOption,
}: SelectIssuedDateProps) {
	const { formatMessage } = useIntl();
	return (
		<>
			<Select
				name={selectorName}
				label={formatMessage(messages.labelIssuedDate)}
				onChange={() => onSelectOption?.("issued_date")}
			>
				<Option value={DATE_SENT}>{formatMessage(messages.issueDateSent)}</Option>
				<Option value={CUSTOM_DATE}>{formatMessage(messages.optionCustom)}</Option>
			</Select>
			{showCustom ? (
				<InputDate
					name={customDateName}
					clearable="never"
					placeholder={formatMessage(messages.placeholderCustomIssuedDate)}
					validations={{ required: formatMessage(messages.validationCustomIssuedDate) }}
				/>
			) : null}
		</>
	);
}

import { useIntl } from "react-intl";
import { invoiceTermsMessages } from "@/features/LineItem";
import { InputDate, Option, Select } from "@/tessaline";
import { CUSTOM_DATE } from "./dates";
import { messages } from "./messages";

const USUAL_NET_DAYS = [0, 15, 30, 45];

/** The usual numbers of days to pay and the account's own, in ascending order. */
export const getNetDays = (defaultNet: number): number[] =>
	[...new Set([...USUAL_NET_DAYS, defaultNet])].sort((one, other) => one - other);

interface SelectPaymentDueProps {
	selectorName: string;
	customDateName: string;
	/** The account's default number of days to pay. */
	defaultNet: number;
	showCustom: boolean;
	/** Called at each choice. */
	onSelectOption?: (field: "payment_date") => void;
}

export function SelectPaymentDue({
	selectorName,
	customDateName,
	defaultNet,
	showCustom,
	onSelectOption,
}: SelectPaymentDueProps) {
	const { formatMessage } = useIntl();
	return (
		<>
			<Select
				name={selectorName}
				label={formatMessage(messages.labelPaymentDue)}
				onChange={() => onSelectOption?.("payment_date")}
			>
				{getNetDays(defaultNet).map((days) => (
					<Option key={days} value={String(days)}>
						{days
							? formatMessage(invoiceTermsMessages.invoiceNet, { invoiceNet: days })
							: formatMessage(invoiceTermsMessages.uponReceiptDueDateLabel)}
					</Option>
				))}
				<Option value={CUSTOM_DATE}>
					{formatMessage(invoiceTermsMessages.customDueDateLabel)}
				</Option>
			</Select>
			{showCustom ? (
				<InputDate
					name={customDateName}
					clearable="never"
					placeholder={formatMessage(messages.placeholderCustomDueDate)}
					validations={{ required: formatMessage(messages.validationCustomDueDate) }}
				/>
			) : null}
		</>
	);
}

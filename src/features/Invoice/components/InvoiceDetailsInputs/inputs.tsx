import { useState } from "react";
import { useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { invoiceTermsMessages } from "@/features/LineItem";
import { InputDate, InputNumber, Option, Select, Text } from "@/tessaline";
import { CUSTOM_DATE, DATE_SENT } from "./dates";
import { messages } from "./messages";

const hasValue = (value: unknown) => value !== undefined && value !== null;

/** Which inputs the surrounding form shows. */
export function useDerivedInvoiceDetailsState() {
	const [invoiceNumber, invoiceNet, issuedDateSelector] = useWatch({
		name: ["invoiceNumber", "invoiceNet", "issuedDateSelector"],
	});
	return {
		showInvoiceNumber: hasValue(invoiceNumber),
		showCustomDueDate: invoiceNet === CUSTOM_DATE,
		showCustomIssuedDate: issuedDateSelector === CUSTOM_DATE,
	};
}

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

interface DateChoice<Touched> {
	selectorName: string;
	customDateName: string;
	showCustom: boolean;
	/** Called at each choice. */
	selectOption?: (touched: Touched) => void;
}

export function SelectIssuedDate({
	selectorName,
	customDateName,
	showCustom,
	selectOption,
}: DateChoice<"issued_date">) {
	const { formatMessage } = useIntl();
	return (
		<>
			<Select
				name={selectorName}
				label={formatMessage(messages.labelIssuedDate)}
				onChange={() => selectOption?.("issued_date")}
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

const usualDays = [0, 15, 30, 45];

/** The usual numbers of days to pay and the account's own, in ascending order. */
export const getNetDays = (defaultNet: number): number[] =>
	[...new Set([...usualDays, defaultNet])].sort((one, other) => one - other);

interface SelectPaymentDueProps extends DateChoice<"payment_date"> {
	/** The account's default number of days to pay. */
	defaultNet: number;
}

export function SelectPaymentDue({
	selectorName,
	customDateName,
	defaultNet,
	showCustom,
	selectOption,
}: SelectPaymentDueProps) {
	const { formatMessage } = useIntl();
	return (
		<>
			<Select
				name={selectorName}
				label={formatMessage(messages.labelPaymentDue)}
				onChange={() => selectOption?.("payment_date")}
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

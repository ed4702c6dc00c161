import { useEffect } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import {
	InputCurrency,
	Option,
	Select,
	setDefaultValues,
	suggestValues,
	useOnMount,
} from "@/tessaline";
import { SPENDING_LIMIT_INTERVALS, SUGGESTED_AMOUNTS } from "./intervals";
import { messages } from "./messages";
import { useSpendingLimitInputsValidations } from "./useSpendingLimitInputsValidations";

interface SpendingLimitInputsProps {
	/** The names of the form's fields. */
	intervalName: string;
	amountName: string;
	/** The card's current limit, suggested again when its interval is chosen. */
	defaultSpendingLimit?: {
		spendingLimitAmount?: number | null;
		spendingLimitInterval?: string | null;
	};
}

/** A card's spending limit and its interval. Choosing an interval suggests an amount, unless one was typed. */
export function SpendingLimitInputs({
	intervalName,
	amountName,
	defaultSpendingLimit,
}: SpendingLimitInputsProps) {
	const { formatMessage } = useIntl();
	const form = useFormContext();
	const { control, getValues, trigger } = form;
	const { spendingLimitAmount } = useSpendingLimitInputsValidations(intervalName);
	const interval: string | undefined = useWatch({ name: intervalName });

	// biome-ignore lint/correctness/useExhaustiveDependencies: each interval has its own maximum
	useEffect(() => {
		if (getValues(amountName)) void trigger(amountName);
	}, [interval, amountName, getValues, trigger]);

	const getSuggestedValues = (newInterval: string) => {
		const isCurrentInterval = newInterval === defaultSpendingLimit?.spendingLimitInterval;
		const amount = isCurrentInterval
			? defaultSpendingLimit?.spendingLimitAmount
			: SUGGESTED_AMOUNTS[newInterval];
		return { [amountName]: String(amount ?? "") };
	};
	// A typed amount still counts as typed if the user returns to this step.
	useOnMount(() => setDefaultValues(control, getSuggestedValues(getValues(intervalName))));
	return (
		<>
			<Select
				name={intervalName}
				label={formatMessage(messages.intervalLabel)}
				onChange={(newInterval) => {
					if (newInterval) suggestValues(form, getSuggestedValues(newInterval));
				}}
				validations={{ required: formatMessage(messages.intervalRequired) }}
			>
				{SPENDING_LIMIT_INTERVALS.map(({ value, message }) => (
					<Option key={value} value={value}>
						{formatMessage(messages[message])}
					</Option>
				))}
			</Select>
			<InputCurrency
				name={amountName}
				placeholder={formatMessage(messages.amountLabel)}
				clearable="always"
				maxDecimalPlaces={2}
				keyboard="decimal-pad"
				validations={spendingLimitAmount}
			/>
		</>
	);
}

import { useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { InputCurrency, Switch, Text } from "@/tessaline";
import { ATM_WITHDRAWAL_MAX_LIMIT } from "../../constants";
import { messages } from "./messages";

/** The form's `money.atmWithdrawals`. */
export interface AtmWithdrawals {
	isEnabled: boolean;
	/** Per day, as it is in the field. */
	atmLimit: string;
}

/** The service takes 0 as "no cash". */
export const dailyAtmLimitOf = ({ isEnabled, atmLimit }: AtmWithdrawals): number =>
	isEnabled ? Number(atmLimit) : 0;

/** Whether a card allows cash withdrawals, and their daily limit. */
export function ATMControls({ supportText }: { supportText: string }) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const isEnabled = useWatch({ name: "money.atmWithdrawals.isEnabled" });
	const limitRangeError = formatMessage(messages.atmLimitRangeValidation, {
		maxATMWithdrawalLimit: formatCurrency(ATM_WITHDRAWAL_MAX_LIMIT),
	});
	return (
		<>
			<Switch name="money.atmWithdrawals.isEnabled" label={formatMessage(messages.switchLabel)} />
			{isEnabled ? (
				<>
					<InputCurrency
						name="money.atmWithdrawals.atmLimit"
						placeholder={formatMessage(messages.amountLabel)}
						clearable="always"
						maxDecimalPlaces={2}
						keyboard="decimal-pad"
						validations={{
							required: formatMessage(messages.atmLimitRequiredValidation),
							min: { value: 1, message: limitRangeError },
							max: { value: ATM_WITHDRAWAL_MAX_LIMIT, message: limitRangeError },
						}}
					/>
					<Text level="textSupporting" variation="subdued">
						{supportText}
					</Text>
				</>
			) : null}
		</>
	);
}

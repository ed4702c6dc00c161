import { useIntl } from "react-intl";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { InputNumber, type InputNumberProps } from "@/tessaline";
import { roundToCents } from "@/utils/format";
import type { DepositDefinition } from "./DepositEdit";
import { messages } from "./messages";

interface InputDepositRateProps {
	/** The deposit's type determines the validation rules. */
	depositDefinition: DepositDefinition;
	quoteTotal: number;
	currencySymbol: string;
	onChange?: (rate: number | string | undefined) => void;
}

/** The field `rate` of the surrounding form. */
export function InputDepositRate({
	depositDefinition: { rate, type },
	quoteTotal,
	currencySymbol,
	onChange,
}: InputDepositRateProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const percentageRangeError = formatMessage(messages.depositRatePercentageRangeError);
	const propsByType: Partial<Record<CostModifierTypeEnum, Partial<InputNumberProps>>> = {
		[CostModifierTypeEnum.PERCENT]: {
			suffix: { label: "%" },
			validations: {
				min: { value: 0, message: percentageRangeError },
				max: { value: 100, message: percentageRangeError },
			},
		},
		[CostModifierTypeEnum.UNIT]: {
			prefix: { label: currencySymbol },
			validations: {
				min: { value: 0, message: formatMessage(messages.minimumDepositRateUnitError) },
				max: {
					value: roundToCents(quoteTotal),
					message: formatMessage(messages.maximumDepositRateUnitError, {
						formattedQuoteTotal: formatCurrency(quoteTotal) ?? "",
					}),
				},
			},
		},
	};
	return (
		<InputNumber
			name="rate"
			placeholder={formatMessage(messages.rateFieldPlaceholder)}
			keyboard="decimal-pad"
			defaultValue={rate ?? undefined}
			autoFocus
			onChange={onChange}
			{...propsByType[type]}
		/>
	);
}

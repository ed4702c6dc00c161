import { useIntl } from "react-intl";
import { View } from "react-native";
import { CardBrandRow } from "@/components/CardBrandRow";
import { useGetTapToPayEnabled } from "@/hooks/useGetTapToPayEnabled";
import { useAccountContext } from "@/providers/Account";
import { Text } from "@/tessaline";
import { messages } from "./messages";

/** Known to admins only; the service may also leave out single rates. */
type Rate = number | null | undefined;

export interface PaymentRatesProps {
	ccPercent: Rate;
	ccCentsPerCharge: Rate;
	cardReaderPercent: Rate;
	cardReaderCentsPerCharge: Rate;
	achPercent: Rate;
	canToggleAchPayments: boolean | undefined;
}

/** Formats 30 cents as "0.30"; empty values stay as they are. */
export const getFormattedCentsPerCharge = (cents: Rate) =>
	cents ? (cents / 100).toFixed(2) : cents;

/** What the business pays for each payment: by bank, by card, and with the card reader. */
export function PaymentRates({
	ccPercent,
	ccCentsPerCharge,
	cardReaderPercent,
	cardReaderCentsPerCharge,
	achPercent,
	canToggleAchPayments,
}: PaymentRatesProps) {
	const { formatMessage } = useIntl();
	const isUSAccount = useAccountContext().account.country === "United States";
	const { isTapToPayEnabled } = useGetTapToPayEnabled();
	return (
		<>
			{canToggleAchPayments && achPercent != null ? (
				<View>
					<Text variation="greyBlueDark" emphasis="strong">
						{formatMessage(messages.achPaymentsSectionTitle)}
					</Text>
					<Text>{formatMessage(messages.achFeeRateDetail, { percent: achPercent })}</Text>
				</View>
			) : null}
			<View>
				<Text variation="greyBlueDark" emphasis="strong">
					{formatMessage(messages.cardPaymentTitle)}
				</Text>
				{ccPercent != null ? (
					<Text>
						{formatMessage(messages.creditCardFeeRateDetail, {
							percent: ccPercent,
							centsPerCharge: getFormattedCentsPerCharge(ccCentsPerCharge) ?? 0,
						})}
					</Text>
				) : null}
				{isTapToPayEnabled && cardReaderPercent != null ? (
					<Text>
						{formatMessage(messages.cardReaderFeeRateDetail, {
							percent: cardReaderPercent,
							centsPerCharge: getFormattedCentsPerCharge(cardReaderCentsPerCharge) ?? 0,
						})}{" "}
						<Text variation="textSecondary">
							{formatMessage(messages.cardReaderFeeRateDetailDivider)}
						</Text>{" "}
						{formatMessage(
							isUSAccount
								? messages.cardReaderFeeRateDetailText
								: messages.tapToPayFeeRateDetailText,
						)}
					</Text>
				) : null}
				<CardBrandRow isUSAccount={isUSAccount} translateXMultiplier={-5.5} />
			</View>
		</>
	);
}

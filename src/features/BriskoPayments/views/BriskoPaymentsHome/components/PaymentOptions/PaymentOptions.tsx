import { type ReactNode, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { CardBrandRow } from "@/components/CardBrandRow";
import { BriskoPaymentsSettingsName } from "@/graphql/enums";
import { useGetTapToPayEnabled } from "@/hooks/useGetTapToPayEnabled";
import { useAccountContext } from "@/providers/Account";
import { Disclosure, Divider, Heading, Text } from "@/tessaline";
import { PaymentSettingsSwitch } from "../PaymentSettings/PaymentSettingsSwitch";
import { SettingsBand } from "../SettingsBand";
import { type Limits, LimitsAndUsage, type Usage } from "./LimitsAndUsage";
import { ManageACHLimits } from "./ManageACHLimits";
import { messages } from "./messages";

/** Known to admins only; a part of it may be missing. */
type Rate = number | null | undefined;

interface Props {
	ccPercent: Rate;
	ccCentsPerCharge: Rate;
	cardReaderPercent: Rate;
	cardReaderCentsPerCharge: Rate;
	achPercent: Rate;
	amexEnabledSetting: boolean | undefined;
	achUsage: Usage | null | undefined;
	achLimits: (Limits & { tier?: number | string | null }) | null | undefined;
	creditCardUsage: Usage | null | undefined;
	creditCardLimits: Limits | null | undefined;
	setError: (hasError: boolean) => void;
	canRequestAchLimitIncrease: boolean | undefined;
	canToggleAchPayments: boolean | undefined;
	canToggleAmexPayments: boolean | undefined;
}

/** Formats 30 cents as "0.30"; empty values stay as they are. */
export const getFormattedCentsPerCharge = (cents: Rate) =>
	cents ? (cents / 100).toFixed(2) : cents;

/** The clients' payment methods, with their fees and limits. */
export function PaymentOptions(props: Props) {
	const { formatMessage } = useIntl();
	const isUSAccount = useAccountContext().account.country === "United States";
	const { isTapToPayEnabled } = useGetTapToPayEnabled();
	const { ccPercent, cardReaderPercent, achPercent, achLimits, setError } = props;
	return (
		<SettingsBand>
			<Heading level="heading">{formatMessage(messages.paymentOptionsCardTitle)}</Heading>
			{props.canToggleAchPayments && achPercent != null ? (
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
							centsPerCharge: getFormattedCentsPerCharge(props.ccCentsPerCharge) ?? 0,
						})}
					</Text>
				) : null}
				{isTapToPayEnabled && cardReaderPercent != null ? (
					<Text>
						{formatMessage(messages.cardReaderFeeRateDetail, {
							percent: cardReaderPercent,
							centsPerCharge: getFormattedCentsPerCharge(props.cardReaderCentsPerCharge) ?? 0,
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
			<Divider />
			{props.canToggleAchPayments ? (
				<Section title={formatMessage(messages.achUsageLimitsSectionTitle)}>
					<LimitsAndUsage usage={props.achUsage} limits={achLimits} />
					{achLimits?.tier === "custom" ? null : (
						<>
							<Divider />
							<ManageACHLimits canRequestAchLimitIncrease={props.canRequestAchLimitIncrease} />
						</>
					)}
				</Section>
			) : null}
			<Section title={formatMessage(messages.creditCardUsageLimitsSectionTitle)}>
				<LimitsAndUsage usage={props.creditCardUsage} limits={props.creditCardLimits} />
			</Section>
			{props.canToggleAmexPayments ? (
				<>
					<Divider />
					<PaymentSettingsSwitch
						settingsName={BriskoPaymentsSettingsName.AMERICAN_EXPRESS_PAYMENTS}
						title={formatMessage(messages.amexPaymentsTitle)}
						value={props.amexEnabledSetting}
						setError={setError}
					/>
				</>
			) : null}
		</SettingsBand>
	);
}

function Section({ title, children }: { title: string; children: ReactNode }) {
	const [isOpen, setIsOpen] = useState(false);
	return (
		<Disclosure
			open={isOpen}
			onToggle={() => setIsOpen(!isOpen)}
			header={
				<Text variation="greyBlueDark" emphasis="strong">
					{title}
				</Text>
			}
			content={children}
		/>
	);
}

import { type ReactNode, useState } from "react";
import { useIntl } from "react-intl";
import { BriskoPaymentsSettingsName } from "@/graphql/enums";
import { Disclosure, Divider, Heading, Text } from "@/tessaline";
import { PaymentSettingsSwitch } from "../PaymentSettings/PaymentSettingsSwitch";
import { SettingsBand } from "../SettingsBand";
import { type Limits, LimitsAndUsage, type Usage } from "./LimitsAndUsage";
import { ManageACHLimits } from "./ManageACHLimits";
import { messages } from "./messages";
import { PaymentRates, type PaymentRatesProps } from "./PaymentRates";

interface Props extends PaymentRatesProps {
	amexEnabledSetting: boolean | undefined;
	achUsage: Usage | null | undefined;
	achLimits: (Limits & { tier?: number | string | null }) | null | undefined;
	creditCardUsage: Usage | null | undefined;
	creditCardLimits: Limits | null | undefined;
	setError: (hasError: boolean) => void;
	canRequestAchLimitIncrease: boolean | undefined;
	canToggleAmexPayments: boolean | undefined;
}

/** The clients' payment methods, with their fees and limits. */
export function PaymentOptions({
	amexEnabledSetting,
	achUsage,
	achLimits,
	creditCardUsage,
	creditCardLimits,
	setError,
	canRequestAchLimitIncrease,
	canToggleAchPayments,
	canToggleAmexPayments,
	...rates
}: Props) {
	const { formatMessage } = useIntl();
	return (
		<SettingsBand>
			<Heading level="heading">{formatMessage(messages.paymentOptionsCardTitle)}</Heading>
			<PaymentRates {...rates} canToggleAchPayments={canToggleAchPayments} />
			<Divider />
			{canToggleAchPayments ? (
				<Section title={formatMessage(messages.achUsageLimitsSectionTitle)}>
					<LimitsAndUsage usage={achUsage} limits={achLimits} />
					{achLimits?.tier === "custom" ? null : (
						<>
							<Divider />
							<ManageACHLimits canRequestAchLimitIncrease={canRequestAchLimitIncrease} />
						</>
					)}
				</Section>
			) : null}
			<Section title={formatMessage(messages.creditCardUsageLimitsSectionTitle)}>
				<LimitsAndUsage usage={creditCardUsage} limits={creditCardLimits} />
			</Section>
			{canToggleAmexPayments ? (
				<>
					<Divider />
					<PaymentSettingsSwitch
						settingsName={BriskoPaymentsSettingsName.AMERICAN_EXPRESS_PAYMENTS}
						title={formatMessage(messages.amexPaymentsTitle)}
						value={amexEnabledSetting}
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

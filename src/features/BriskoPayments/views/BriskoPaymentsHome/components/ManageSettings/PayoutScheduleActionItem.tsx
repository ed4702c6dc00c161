import { useIntl } from "react-intl";
import { View } from "react-native";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Heading, Link, Text } from "@/tessaline";
import { BRISKO_PAYMENTS_PAYOUT_WINDOW_LINK } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { ManagedAccount } from "../../../../hooks/useBriskoPaymentsManagedAccountQuery";
import { SettingsBand } from "../SettingsBand";
import { messages } from "./messages";

interface Props {
	managedAccountData: ManagedAccount;
	hasCollectedPayouts: boolean;
	/** Whether payouts go to the business's own account with Brisko. */
	isBriskoMoneyPayoutAccount: boolean;
}

/** When clients' payments are paid out. */
export function PayoutScheduleActionItem({
	managedAccountData,
	hasCollectedPayouts,
	isBriskoMoneyPayoutAccount,
}: Props) {
	const { formatMessage } = useIntl();
	const { flagEnabled } = useFlags();
	const { globalPayoutsEnabled, manualPayoutsEnabled } = managedAccountData;
	const isPaused = flagEnabled(FLAGS.RiskGlobalPayoutsInfoEnabled) && !globalPayoutsEnabled;
	const hasBankPaymentDelay =
		!manualPayoutsEnabled && hasCollectedPayouts && !isBriskoMoneyPayoutAccount;

	const describeCardPayouts = () => {
		const delay = {
			payoutScheduleDelayDays: managedAccountData.payoutSchedule?.delayDays ?? 0,
			delayDayType: managedAccountData.payoutDelayDaysType ?? "",
		};
		if (manualPayoutsEnabled) return formatMessage(messages.payoutsUnavailableDescription);
		if (!hasCollectedPayouts)
			return formatMessage(messages.temporaryPayoutsDelayDescription, delay);
		if (isBriskoMoneyPayoutAccount) return formatMessage(messages.hourlyPayoutsDescription);
		return formatMessage(messages.standardPayoutsDescription, delay);
	};
	const describeBankPayouts = () =>
		formatMessage(messages.standardPayoutsDescription, {
			payoutScheduleDelayDays: managedAccountData.achSettlementDelayDays ?? 0,
			delayDayType: "business",
		});
	return (
		<SettingsBand>
			<Heading level="heading">{formatMessage(messages.payoutScheduleTitle)}</Heading>
			{isPaused ? (
				<Text emphasis="strong">{formatMessage(messages.payoutsDisabledDescription)}</Text>
			) : (
				<PaymentMethodSchedule
					title={formatMessage(messages.creditOrDebitCardPaymentsTitle)}
					description={describeCardPayouts()}
				/>
			)}
			{!isPaused && hasBankPaymentDelay ? (
				<PaymentMethodSchedule
					title={formatMessage(messages.standardPayoutAchTitle)}
					description={describeBankPayouts()}
				/>
			) : null}
			<View testID="payout-schedule-learn-more">
				<Text>
					<Link onPress={() => void openExternalUrl({ url: BRISKO_PAYMENTS_PAYOUT_WINDOW_LINK })}>
						{formatMessage(messages.learnMoreLink)}
					</Link>
				</Text>
			</View>
		</SettingsBand>
	);
}

const PaymentMethodSchedule = ({ title, description }: { title: string; description: string }) => (
	<View>
		<Text emphasis="strong">{title}</Text>
		<Text>{description}</Text>
	</View>
);

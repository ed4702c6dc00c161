import { useIntl } from "react-intl";
import { View } from "react-native";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Banner, buildThemedStyles, Heading, InlineLabel } from "@/tessaline";
import type { Payouts } from "../../../../hooks/useBriskoPaymentsPayoutsAndStatusQuery";
import { EnableBriskoPaymentsBanner } from "./EnableBriskoPaymentsBanner";
import { messages } from "./messages";
import { PaymentsSummary } from "./PaymentsSummary";

interface Props {
	payoutsData: Payouts | null | undefined;
	/** Clients can pay. */
	isActive: boolean;
	isBPayDisabled: boolean;
	isGlobalPayoutsDisabled: boolean;
	loading: boolean;
	setShowErrorBanner: (hasError: boolean) => void;
}

export function BriskoPaymentsHomeHeader({
	payoutsData,
	isActive,
	isBPayDisabled,
	isGlobalPayoutsDisabled,
	loading,
	setShowErrorBanner,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { flagEnabled } = useFlags();
	return (
		<View style={styles.header}>
			<View style={styles.texts}>
				<View style={styles.title}>
					<Heading level="title">{formatMessage(messages.briskoPaymentsHomeTitle)}</Heading>
					{isActive ? (
						<InlineLabel color="green" transform="none">
							{formatMessage(messages.briskoPaymentsStatusACTIVE)}
						</InlineLabel>
					) : null}
				</View>
				<PaymentsSummary
					futurePayoutAmount={payoutsData?.processingPayoutAmount}
					onItsWayAmount={payoutsData?.nextPayoutAmount}
				/>
			</View>
			{isBPayDisabled ? (
				<EnableBriskoPaymentsBanner setError={setShowErrorBanner} loading={loading} />
			) : null}
			{isGlobalPayoutsDisabled && flagEnabled(FLAGS.RiskGlobalPayoutsInfoEnabled) ? (
				<Banner type="warning" text={formatMessage(messages.payoutsDisabledBannerLabel)} />
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: { backgroundColor: tokens["color-surface"] },
	texts: { paddingHorizontal: tokens["space-base"], paddingVertical: tokens["space-small"] },
	title: {
		flexDirection: "row",
		alignItems: "center",
		flexWrap: "wrap",
		gap: tokens["space-slim"],
	},
}));

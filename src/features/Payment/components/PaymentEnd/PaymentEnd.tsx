import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { open, PAYMENT_DETAILS_ROUTE } from "@/navigation/routes";
import { Announced, Button, buildThemedStyles, Heading, Icon, IconButton } from "@/tessaline";
import { useBriskoLogging } from "../../hooks";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { messages } from "./messages";

interface PaymentEndProps {
	/**
	 * "notice": nothing was charged now, for example since an earlier payment was made. "unclear": it isn't known yet
	 * whether the client was charged.
	 */
	outcome: keyof typeof statusIcons;
	/** The title of the header. */
	title?: string;
	heading: string;
	children?: ReactNode;
	/** The payment's record, to open its receipt. */
	balanceAdjustmentId?: string;
	sessionId?: string;
	/** The screen that the receipt was opened from. */
	source?: string;
	/** Replaces "Done" and "View Receipt". */
	actions?: ReactNode;
	/** Closes all screens of the payment unless given. */
	onClose?: () => void;
}

const scopeContext = { component: "view", isCollectPaymentsRefreshMobile: true };

const statusIcons = {
	success: { name: "checkmark", color: "success" },
	failure: { name: "alert", color: "critical" },
	notice: { name: "info", color: "informative" },
	unclear: { name: "help", color: "informative" },
} as const;

/** The last screen of a payment: its outcome, and a button that closes all screens of the payment at once. */
export function PaymentEnd({
	outcome,
	title,
	heading,
	children,
	balanceAdjustmentId,
	sessionId,
	source,
	actions,
	onClose,
}: PaymentEndProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { closePaymentFlow } = usePaymentFlow();
	const close = onClose ?? closePaymentFlow;
	useHardwareBackButton(close);
	const { recordErrorLog } = useBriskoLogging({ scope: "PaymentEnd", scopeContext });
	const viewReceipt = () => {
		if (balanceAdjustmentId)
			return open(PAYMENT_DETAILS_ROUTE, { balanceAdjustmentId, sessionId, route: source });
		recordErrorLog(messages.paymentDetailsNotAvailableForReceiptView.defaultMessage);
	};
	return (
		<>
			<NavigationHeader
				title={title}
				showBriskoAiIcon={false}
				leading={
					<IconButton
						name="cross"
						color="heading"
						accessibilityLabel={formatMessage(messages.closeButtonLabel)}
						onPress={close}
					/>
				}
			/>
			<BottomBarLayout
				barElement={
					<View style={styles.actions}>
						{actions ?? (
							<>
								<Button label={formatMessage(messages.doneButtonLabel)} onPress={close} />
								<Button
									type="secondary"
									label={formatMessage(messages.viewReceiptLabel)}
									onPress={viewReceipt}
								/>
							</>
						)}
					</View>
				}
			>
				<ScrollView contentContainerStyle={styles.content}>
					<View testID="statusIcon" style={[styles.status, styles[outcome]]}>
						<Icon {...statusIcons[outcome]} size="large" />
					</View>
					<Announced style={styles.heading}>
						<Heading level="title" align="center">
							{heading}
						</Heading>
					</Announced>
					{children}
				</ScrollView>
			</BottomBarLayout>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	actions: { gap: tokens["space-small"] },
	content: {
		paddingHorizontal: tokens["space-base"],
		paddingTop: tokens["space-extravagant"],
		paddingBottom: tokens["space-base"],
	},
	status: {
		alignSelf: "center",
		width: 80,
		height: 80,
		borderRadius: 40,
		alignItems: "center",
		justifyContent: "center",
		marginBottom: tokens["space-large"],
	},
	success: { backgroundColor: tokens["color-success--surface"] },
	failure: { backgroundColor: tokens["color-critical--surface"] },
	notice: { backgroundColor: tokens["color-informative--surface"] },
	unclear: { backgroundColor: tokens["color-informative--surface"] },
	heading: { marginBottom: tokens["space-small"] },
}));

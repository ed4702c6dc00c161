import { type ReactNode, useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSystemBarPadding } from "@/components/BottomTabs";
import { BRISKO_PAYMENTS_HOME_ROUTE } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { buildThemedStyles, type ContentOverlayHandle, useReportScrolled } from "@/tessaline";
import { recordEvent, VIEWED_PAGE } from "@/utils/analytics";
import { PayoutAccountOverlay } from "../../../../components/PayoutAccountOverlay/PayoutAccountOverlay";
import type { ManagedAccount } from "../../../../hooks/useBriskoPaymentsManagedAccountQuery";
import { hasAmount, type Payouts } from "../../../../hooks/useBriskoPaymentsPayoutsAndStatusQuery";
import { useShouldShowTapToPaySection } from "../../../../hooks/useShouldShowTapToPaySection";
import { TapToPaySection } from "../TapToPaySection";
import { messages } from "./messages";
import { PaymentSettingsLoader } from "./PaymentSettingsLoader";
import { PayoutAccountActionItem } from "./PayoutAccountActionItem";
import { PayoutScheduleActionItem } from "./PayoutScheduleActionItem";

interface Props {
	/** Undefined until it is known whether there were payouts. */
	payoutsData: Payouts | null | undefined;
	managedAccountData: ManagedAccount | null | undefined;
	isManagedAccountDisabled: boolean;
	isBriskoMoneyPayoutAccount: boolean;
	setShowErrorBanner: (hasError: boolean) => void;
	/** Sticks to the top of a page without tabs. */
	header?: ReactNode;
}

/** The payout account, and the clients' payment methods. */
export function ManageSettings({
	payoutsData,
	managedAccountData,
	isManagedAccountDisabled,
	isBriskoMoneyPayoutAccount,
	setShowErrorBanner,
	header,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const scrollProps = useReportScrolled();
	const payoutAccountOverlayRef = useRef<ContentOverlayHandle>(null);
	const paddingBottom = useSystemBarPadding();
	const { accountOwner } = useUserContext().user;
	const { shouldShowTapToPaySection } = useShouldShowTapToPaySection();
	useEffect(
		() =>
			recordEvent({
				name: VIEWED_PAGE,
				customAttributes: { source: "BPay Home Payouts Manage Settings Tab" },
				sendToAmplitude: true,
			}),
		[],
	);
	const canEnableTapToPay =
		managedAccountData && !managedAccountData.acceptedTtpIosTos && shouldShowTapToPaySection;
	return (
		<>
			<ScrollView
				{...scrollProps}
				// Presses in its sheets are handled here too, and would otherwise only close the keyboard.
				keyboardShouldPersistTaps="handled"
				contentContainerStyle={{ paddingBottom }}
				stickyHeaderIndices={header ? [0] : undefined}
			>
				{header ? <View>{header}</View> : null}
				<View>
					{canEnableTapToPay ? <TapToPaySection /> : null}
					{accountOwner && managedAccountData ? (
						<>
							<View style={styles.payoutAccount}>
								<PayoutAccountActionItem
									managedAccountData={managedAccountData}
									openPayoutAccountOverlay={() => payoutAccountOverlayRef.current?.open()}
								/>
							</View>
							{payoutsData === undefined ? null : (
								<PayoutScheduleActionItem
									managedAccountData={managedAccountData}
									hasCollectedPayouts={hasAmount(payoutsData?.lastPayoutAmount)}
									isBriskoMoneyPayoutAccount={isBriskoMoneyPayoutAccount}
								/>
							)}
						</>
					) : null}
					<PaymentSettingsLoader setError={setShowErrorBanner} />
					{isManagedAccountDisabled ? (
						<View
							accessible
							accessibilityLabel={formatMessage(messages.briskoPaymentsOverlayA11yLabel)}
							testID="brisko-payments-disabled-overlay"
							style={styles.dimmedLayer}
						/>
					) : null}
				</View>
			</ScrollView>
			{accountOwner ? (
				<PayoutAccountOverlay
					managedAccountData={managedAccountData}
					contentOverlayRef={payoutAccountOverlayRef}
					returnToScreen={BRISKO_PAYMENTS_HOME_ROUTE}
				/>
			) : null}
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	payoutAccount: { backgroundColor: tokens["color-surface"], marginBottom: tokens["space-small"] },
	dimmedLayer: { ...StyleSheet.absoluteFill, backgroundColor: tokens["color-overlay--dimmed"] },
}));

import { type ComponentProps, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { BriskoPaymentsTopBanner } from "@/components/BriskoPaymentsTopBanner";
import { ErrorBanner, type ErrorBannerProps } from "@/components/LoadAndError";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Banner, buildThemedStyles } from "@/tessaline";
import type { ManagedAccount } from "../../hooks/useBriskoPaymentsManagedAccountQuery";
import type { Payouts } from "../../hooks/useBriskoPaymentsPayoutsAndStatusQuery";
import { BriskoPaymentsHomeHeader } from "./components/BriskoPaymentsHomeHeader";
import { ManageSettings } from "./components/ManageSettings";
import { PayoutRecordsList } from "./components/PayoutRecordsList";
import { messages } from "./messages";

export const BRISKO_PAYMENTS_HOME_TABS = { PAYOUTS: "PAYOUTS_TAB", MANAGE: "MANAGE_TAB" } as const;

/** Whether payouts have their own page beside the settings. */
export const useBPayMobilePayoutHistorySplit = (): boolean =>
	useFlags().flagEnabled(FLAGS.IaMobilePayoutsStatus);

interface Props extends Pick<ErrorBannerProps, "error" | "onRetry"> {
	payoutsData: Payouts | null | undefined;
	managedAccountData: ManagedAccount | null | undefined;
	/** Set up, and switched on. */
	isActive: boolean;
	/** Whether the feature is off. False while that is loading. */
	featureDisabled: boolean;
	isBriskoMoneyPayoutAccount: boolean;
	visibleBannerProps: ComponentProps<typeof BriskoPaymentsTopBanner> | undefined;
	loading: boolean;
}

/** The money that clients have paid online, and how they may pay. */
export function BriskoPaymentsHome({
	payoutsData,
	managedAccountData,
	isActive,
	featureDisabled,
	isBriskoMoneyPayoutAccount,
	visibleBannerProps,
	loading,
	error,
	onRetry,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const hasPayoutsPage = useBPayMobilePayoutHistorySplit();
	const [showErrorBanner, setShowErrorBanner] = useState(false);

	const header = (
		<BriskoPaymentsHomeHeader
			payoutsData={payoutsData}
			isActive={isActive}
			isBPayDisabled={featureDisabled}
			isGlobalPayoutsDisabled={managedAccountData?.globalPayoutsEnabled === false}
			loading={loading}
			setShowErrorBanner={setShowErrorBanner}
		/>
	);
	const settingsPage = (
		<ManageSettings
			payoutsData={payoutsData}
			managedAccountData={managedAccountData}
			isManagedAccountDisabled={featureDisabled}
			isBriskoMoneyPayoutAccount={isBriskoMoneyPayoutAccount}
			setShowErrorBanner={setShowErrorBanner}
			header={hasPayoutsPage ? undefined : header}
		/>
	);
	const tabOptions = (title: string) => ({ title, tabBarAccessibilityLabel: title });
	return (
		<View style={styles.screen}>
			{showErrorBanner ? <Banner type="error" text={formatMessage(messages.changeFailed)} /> : null}
			<ErrorBanner error={error} onRetry={onRetry} />
			{visibleBannerProps ? <BriskoPaymentsTopBanner {...visibleBannerProps} /> : null}
			{managedAccountData?.pendingVerification ? (
				<Banner type="warning" text={formatMessage(messages.pendingVerification)} />
			) : null}
			{hasPayoutsPage ? (
				<>
					{header}
					<Tab>
						<Tab.Screen
							name={BRISKO_PAYMENTS_HOME_TABS.PAYOUTS}
							options={tabOptions(formatMessage(messages.payoutsTabTitle))}
						>
							{() => (
								<TabScreenContainer>
									<PayoutRecordsList isErrorShownAbove={Boolean(error)} />
								</TabScreenContainer>
							)}
						</Tab.Screen>
						<Tab.Screen
							name={BRISKO_PAYMENTS_HOME_TABS.MANAGE}
							options={tabOptions(formatMessage(messages.manageTabTitle))}
						>
							{() => <TabScreenContainer>{settingsPage}</TabScreenContainer>}
						</Tab.Screen>
					</Tab>
				</>
			) : (
				settingsPage
			)}
		</View>
	);
}

const useStyles = buildThemedStyles(() => ({ screen: { flex: 1 } }));

import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { commonMessages } from "@/intl";
import { useParams } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { ActivityIndicator, Banner } from "@/tessaline";
import { useReferralDetailsData } from "../../hooks/useReferralDetailsData";
import { messages } from "./messages";
import { Referrals } from "./Referrals";

/** A code that was just redeemed comes with the parameters: nothing is refetched for it. */
export function ReferralsLoader() {
	const { formatMessage } = useIntl();
	const { redemptionStatus, updatedReferredByCode } = useParams("Referrals");
	const { accountOwner } = useUserContext().user;
	const { queryError, data, loading, refetch } = useReferralDetailsData();
	useHardwareBackButton();

	const details = data?.referralDetails;
	const hasRedeemed = updatedReferredByCode !== undefined;
	const retry = {
		label: formatMessage(commonMessages.tryAgain),
		onPress: () => void refetch().catch(() => undefined),
	};
	return (
		<>
			<NavigationHeader title={formatMessage(messages.referralsTitle)} />
			{loading ? (
				<View style={styles.loading}>
					<ActivityIndicator
						size="large"
						accessibilityLabel={formatMessage(messages.loadingA11YLabel)}
					/>
				</View>
			) : queryError ? (
				<Banner type="error" action={retry}>
					{formatMessage(messages.queryError)}
				</Banner>
			) : (
				<Referrals
					redemptionStatus={redemptionStatus}
					isAccountOwner={accountOwner}
					referralDetails={
						details
							? {
									...details,
									referredByCode: updatedReferredByCode ?? details.referredByCode,
									canRedeemReferralCode: !hasRedeemed && details.canRedeemReferralCode === true,
								}
							: undefined
					}
				/>
			)}
		</>
	);
}

const styles = StyleSheet.create({
	loading: { ...StyleSheet.absoluteFill, justifyContent: "center", pointerEvents: "none" },
});

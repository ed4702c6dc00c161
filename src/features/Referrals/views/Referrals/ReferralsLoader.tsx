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

export function ReferralsLoader() {
	const { formatMessage } = useIntl();
	useHardwareBackButton();
	return (
		<>
			<NavigationHeader title={formatMessage(messages.referralsTitle)} />
			<ReferralsContent />
		</>
	);
}

/** A code that was just redeemed comes with the parameters: nothing is refetched for it. */
function ReferralsContent() {
	const { formatMessage } = useIntl();
	const { redemptionStatus, updatedReferredByCode } = useParams("Referrals");
	const { accountOwner } = useUserContext().user;
	const { queryError, data, loading, refetch } = useReferralDetailsData();
	if (loading)
		return (
			<View style={styles.loading}>
				<ActivityIndicator
					size="large"
					accessibilityLabel={formatMessage(messages.loadingA11YLabel)}
				/>
			</View>
		);
	if (queryError) {
		const retry = {
			label: formatMessage(commonMessages.tryAgain),
			// The query itself reports a failure.
			onPress: () => void refetch().catch(() => undefined),
		};
		return (
			<Banner type="error" action={retry}>
				{formatMessage(messages.queryError)}
			</Banner>
		);
	}

	const fetchedDetails = data?.referralDetails;
	const hasJustRedeemed = updatedReferredByCode !== undefined;
	const referralDetails = fetchedDetails
		? {
				...fetchedDetails,
				referredByCode: updatedReferredByCode ?? fetchedDetails.referredByCode,
				canRedeemReferralCode: !hasJustRedeemed && fetchedDetails.canRedeemReferralCode === true,
			}
		: undefined;
	return (
		<Referrals
			redemptionStatus={redemptionStatus}
			isAccountOwner={accountOwner}
			referralDetails={referralDetails}
		/>
	);
}

const styles = StyleSheet.create({
	loading: { ...StyleSheet.absoluteFill, justifyContent: "center", pointerEvents: "none" },
});

import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA, useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { open, REFERRALS_TERMS_OF_USE_ROUTE } from "@/navigation/routes";
import { buildThemedStyles, Heading, Link, Text } from "@/tessaline";
import { RedeemCode } from "../../components/RedeemCode";
import { RedeemCodeBanner } from "../../components/RedeemCodeBanner";
import type { RedemptionStatus } from "../../redemption";
import { messages } from "./messages";
import type { ReferralDetails } from "./reward";
import { ShareCode } from "./ShareCode";

interface ReferralsProps {
	redemptionStatus?: RedemptionStatus;
	referralDetails?: ReferralDetails & { canRedeemReferralCode: boolean };
	isAccountOwner: boolean;
}

export function Referrals({ redemptionStatus, referralDetails, isAccountOwner }: ReferralsProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const tabsHeight = useBottomTabsTotalHeight();
	const { referralCode, referredByCode, canRedeemReferralCode = false } = referralDetails ?? {};
	const termsMessage = canRedeemReferralCode
		? messages.proceedingTerms
		: messages.proceedingTermsShareOnly;
	return (
		<View style={styles.screen}>
			{/* Outside the scroll view: after a code was redeemed, this screen may still be scrolled down. */}
			<RedeemCodeBanner redemptionStatus={redemptionStatus} />
			<ScrollView
				contentContainerStyle={[
					styles.content,
					{ paddingBottom: tabsHeight + QUICK_CREATE_SAFE_AREA },
				]}
			>
				{referralCode ? <View style={styles.headingBackground} /> : null}
				<Heading level="title" reverseTheme={Boolean(referralCode)}>
					{formatMessage(messages.header)}
				</Heading>
				{referralDetails && referralCode ? (
					<ShareCode referralCode={referralCode} referralDetails={referralDetails} />
				) : null}
				{isAccountOwner ? (
					<RedeemCode
						referredByCode={referredByCode}
						canRedeemReferralCode={canRedeemReferralCode}
					/>
				) : null}
				<Text>
					{formatMessage(termsMessage)}
					<Link onPress={() => open(REFERRALS_TERMS_OF_USE_ROUTE)}>
						{formatMessage(messages.programTermsOfUseLink)}
					</Link>
				</Text>
			</ScrollView>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { padding: tokens["space-base"], gap: tokens["space-base"], overflow: "hidden" },
	headingBackground: {
		position: "absolute",
		top: 0,
		left: "-10%",
		width: "120%",
		height: 4 * tokens["space-extravagant"],
		backgroundColor: tokens["color-blue"],
	},
}));

import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA, useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { Picture } from "@/components/Picture";
import { open, REFERRALS_TERMS_OF_USE_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles, Heading, Link, Text } from "@/tessaline";
import { RedeemCode } from "../../components/RedeemCode";
import { RedeemCodeBanner } from "../../components/RedeemCodeBanner";
import { useOpenSharesheet } from "../../hooks/useOpenShareSheet";
import type { RedemptionStatus } from "../../redemption";
import { CopyCode } from "./CopyCode";
import { blankGiftCard, subscription } from "./drawings";
import { messages } from "./messages";
import { RewardText } from "./RewardText";
import { getReferralRewardAmount, getReferralRewardType, type ReferralDetails } from "./reward";

const PICTURE_SIZE = { width: 285, height: 240 };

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
	const { openSharesheet } = useOpenSharesheet(referralCode);
	const rewardType = getReferralRewardType(referralDetails);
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
				{referralCode ? <View style={styles.band} /> : null}
				<Heading level="title" reverseTheme={Boolean(referralCode)}>
					{formatMessage(messages.header)}
				</Heading>
				{referralCode ? (
					<>
						<View style={styles.picture}>
							<Picture
								shapes={rewardType === "GiftCardReferralReward" ? blankGiftCard : subscription}
								grid={[PICTURE_SIZE.width, PICTURE_SIZE.height]}
								{...PICTURE_SIZE}
							/>
						</View>
						<Heading level="heading">{formatMessage(messages.shareYourCode)}</Heading>
						<Text>
							{formatMessage(messages.inviteFriends)}
							<RewardText
								rewardType={rewardType ?? ""}
								rewardAmount={getReferralRewardAmount(referralDetails)}
							/>
						</Text>
						<CopyCode code={referralCode} />
						<Button
							label={formatMessage(messages.shareCodeButton)}
							onPress={() => void openSharesheet()}
						/>
					</>
				) : null}
				{isAccountOwner ? (
					<RedeemCode
						referredByCode={referredByCode}
						canRedeemReferralCode={canRedeemReferralCode}
					/>
				) : null}
				<Text>
					{formatMessage(
						canRedeemReferralCode ? messages.proceedingTerms : messages.proceedingTermsShareOnly,
					)}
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
	band: {
		position: "absolute",
		top: 0,
		left: "-10%",
		width: "120%",
		height: 4 * tokens["space-extravagant"],
		backgroundColor: tokens["color-blue"],
	},
	picture: { alignItems: "center" },
}));

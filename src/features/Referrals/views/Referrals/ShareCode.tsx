import { useIntl } from "react-intl";
import { View } from "react-native";
import { Picture } from "@/components/Picture";
import { Button, buildThemedStyles, Heading, Text } from "@/tessaline";
import { useOpenSharesheet } from "../../hooks/useOpenShareSheet";
import { CopyCode } from "./CopyCode";
import { blankGiftCard, freeMonthsCalendar } from "./drawings";
import { messages } from "./messages";
import { RewardText } from "./RewardText";
import { getReferralRewardAmount, getReferralRewardType, type ReferralDetails } from "./reward";

const PICTURE_SIZE = { width: 285, height: 240 };

interface Props {
	referralCode: string;
	referralDetails: Pick<ReferralDetails, "referralReward">;
}

/** The user's own code, and what it earns. */
export function ShareCode({ referralCode, referralDetails }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { openSharesheet } = useOpenSharesheet(referralCode);
	const rewardType = getReferralRewardType(referralDetails);
	const rewardAmount = getReferralRewardAmount(referralDetails);
	return (
		<>
			<View style={styles.picture}>
				<Picture
					shapes={rewardType === "GiftCardReferralReward" ? blankGiftCard : freeMonthsCalendar}
					grid={[PICTURE_SIZE.width, PICTURE_SIZE.height]}
					{...PICTURE_SIZE}
				/>
			</View>
			<Heading level="heading">{formatMessage(messages.shareYourCode)}</Heading>
			<Text>
				{formatMessage(messages.inviteFriends)}
				<RewardText rewardType={rewardType ?? ""} rewardAmount={rewardAmount} />
			</Text>
			<CopyCode code={referralCode} />
			<Button
				label={formatMessage(messages.shareCodeButton)}
				onPress={() => void openSharesheet()}
			/>
		</>
	);
}

const useStyles = buildThemedStyles(() => ({ picture: { alignItems: "center" } }));

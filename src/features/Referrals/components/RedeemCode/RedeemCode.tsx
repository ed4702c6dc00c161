import { useIntl } from "react-intl";
import { View } from "react-native";
import { open, REDEEM_REFERRAL_CODE_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles, Heading, Text } from "@/tessaline";
import { messages } from "./messages";

interface RedeemCodeProps {
	/** The code that the account has redeemed. */
	referredByCode?: string | null;
	canRedeemReferralCode: boolean;
}

/** For the owner: redeems a friend's code, or shows the redeemed one. */
export function RedeemCode({ referredByCode, canRedeemReferralCode }: RedeemCodeProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	if (!referredByCode && !canRedeemReferralCode) return null;
	return (
		<View style={styles.section}>
			<Heading level="heading">{formatMessage(messages.redeemACodeHeading)}</Heading>
			{referredByCode ? (
				<Text>{formatMessage(messages.postRedeemMessage, { referredByCode })}</Text>
			) : (
				<>
					<Text>{formatMessage(messages.preRedeemMessage)}</Text>
					<Button
						type="secondary"
						label={formatMessage(messages.redeemACodeButtonLabel)}
						onPress={() => open(REDEEM_REFERRAL_CODE_ROUTE)}
					/>
				</>
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ section: { gap: tokens["space-small"] } }));

import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { open, REFERRALS_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles, Heading, InputText, KeyboardScrollView } from "@/tessaline";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { RedeemCodeBanner } from "../../components/RedeemCodeBanner";
import { RedemptionStatus } from "../../redemption";
import { messages } from "./messages";
import { useRedeemReferralCode } from "./useRedeemReferralCode";

export function RedeemReferralCode() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const redeem = useRedeemReferralCode();
	const [code, setCode] = useState("");
	const [errorStatus, setErrorStatus] = useState<RedemptionStatus>();
	const [hasRedeemed, setHasRedeemed] = useState(false);

	const [onUpdateReferredByCode, isRedeeming] = useOneAtATime(async () => {
		if (hasRedeemed) return;
		if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
		const redemption = await redeem(code);
		if (redemption.status !== RedemptionStatus.Success) return setErrorStatus(redemption.status);
		setHasRedeemed(true);
		allowBackRef.current();
		open(REFERRALS_ROUTE, {
			redemptionStatus: redemption.status,
			updatedReferredByCode: redemption.referredByCode,
		});
	});
	const isBusy = isRedeeming || hasRedeemed;
	const allowBackRef = useConfirmBeforeBack({
		alwaysPreventBack: isBusy,
		shouldShowAlert: code !== "",
	});

	return (
		<KeyboardScrollView style={styles.screen}>
			<RedeemCodeBanner redemptionStatus={errorStatus} />
			<View style={styles.content}>
				<Heading level="heading">{formatMessage(messages.haveAReferralCode)}</Heading>
				<InputText
					name="referredByCode"
					placeholder={formatMessage(messages.enterCode)}
					value={code}
					autoCorrect={false}
					autoCapitalize="characters"
					invalid={errorStatus !== undefined}
					disabled={isBusy}
					onChangeText={(text) => {
						setCode(text);
						setErrorStatus(undefined);
					}}
				/>
				<Button
					label={formatMessage(isBusy ? messages.redeeming : messages.redeemCodeButtonLabel)}
					disabled={isBusy}
					onPress={() => void onUpdateReferredByCode()}
				/>
			</View>
		</KeyboardScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { padding: tokens["space-base"], gap: tokens["space-base"] },
}));

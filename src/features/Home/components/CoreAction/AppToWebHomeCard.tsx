import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Picture } from "@/components/Picture";
import { DesktopPromotionPicture } from "@/features/FeatureHighlights";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { Banner, Button, buildThemedStyles, Heading, Icon, Text } from "@/tessaline";
import { HomeOfferCard } from "./HomeOfferCard";
import { messages } from "./messages";
import { sentPicture } from "./pictures";
import { useTryDesktopEmail } from "./useTryDesktopEmail";

interface Props {
	dismiss: () => void;
	trackCTAClicked: () => void;
	trackCTADismissed: () => void;
}

const bullets = [messages.appToWebBullet1, messages.appToWebBullet2, messages.appToWebBullet3];

/** Offers an e-mail with a link to the desktop version. */
export function AppToWebHomeCard({ dismiss, trackCTAClicked, trackCTADismissed }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { sendTryDesktopEmail } = useTryDesktopEmail();
	const [sendStatus, setSendStatus] = useState<"offered" | "failed" | "sent">("offered");

	const [sendEmail, isSending] = useOneAtATime(async () => {
		trackCTAClicked();
		try {
			await sendTryDesktopEmail();
			setSendStatus("sent");
		} catch {
			setSendStatus("failed");
		}
	});
	const close = () => {
		trackCTADismissed();
		dismiss();
	};
	if (sendStatus === "sent")
		return (
			<HomeOfferCard onDismiss={close}>
				<View style={styles.picture}>
					<Picture shapes={sentPicture} grid={[343, 150]} width={309} height={135} />
				</View>
				<Heading align="center">{formatMessage(messages.appToWebSentTitle)}</Heading>
				<View style={styles.rows}>
					<Text align="center" emphasis="strong">
						{formatMessage(messages.appToWebSentDescriptionLine1)}
					</Text>
					<Text align="center">{formatMessage(messages.appToWebSentDescriptionLine2)}</Text>
				</View>
			</HomeOfferCard>
		);
	return (
		<HomeOfferCard onDismiss={close}>
			<DesktopPromotionPicture />
			<Heading>{formatMessage(messages.appToWebHeading)}</Heading>
			<Text>{formatMessage(messages.appToWebDescription)}</Text>
			<View style={styles.rows}>
				{bullets.map((bullet) => (
					<View key={bullet.id} style={styles.row}>
						<Icon name="checkmark" color="interactive" />
						<View style={styles.text}>
							<Text>{formatMessage(bullet)}</Text>
						</View>
					</View>
				))}
			</View>
			{sendStatus === "failed" ? (
				<Banner type="error" text={formatMessage(messages.sendFailed)} />
			) : null}
			<Button
				label={formatMessage(messages.appToWebCtaLabel)}
				loading={isSending}
				onPress={sendEmail}
			/>
		</HomeOfferCard>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	picture: { alignItems: "center" },
	rows: { gap: tokens["space-small"] },
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	text: { flex: 1 },
}));

import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Picture } from "@/components/Picture";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import {
	Button,
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { messages } from "./messages";
import { tipsPicture } from "./tipsPicture";

/** Later the client may already hold the phone. */
const MAX_OPENING_DELAY_MS = 1000;

/** Tells the crew to hand over the phone, until the user dismisses it for good. */
export function TipsPrompt() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const callToAction = useCallToAction(
		CallToActionName.BRISKO_PAYMENTS_TIPS_PASS_MOBILE_DEVICE_TO_CUSTOMER_CTA,
	);
	const { shouldShow, fetchCTAData } = callToAction;
	const sheetRef = useRef<ContentOverlayHandle>(null);
	useEffect(() => {
		void fetchCTAData();
	}, [fetchCTAData]);
	const mountedAtRef = useRef(performance.now());
	useEffect(() => {
		const elapsedMs = performance.now() - mountedAtRef.current;
		if (shouldShow && elapsedMs < MAX_OPENING_DELAY_MS) sheetRef.current?.open();
	}, [shouldShow]);
	return (
		<ContentOverlay
			ref={sheetRef}
			title={formatMessage(messages.clientsCanTipOverlayTitle)}
			adjustToContentHeight
		>
			<View style={styles.content}>
				<View style={styles.picture}>
					<Picture shapes={tipsPicture} grid={[320, 160]} width={280} height={140} />
				</View>
				<Text>{formatMessage(messages.clientsCanTipOverlayText)}</Text>
				<Button
					label={formatMessage(messages.clientsCanTipOverlayPrimaryButton)}
					onPress={() => {
						sheetRef.current?.close();
						callToAction.setShown();
					}}
				/>
				<Button
					type="tertiary"
					label={formatMessage(messages.clientsCanTipOverlaySecondaryButton)}
					onPress={() => {
						sheetRef.current?.close();
						callToAction.dismiss();
					}}
				/>
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-base"], padding: tokens["space-base"] },
	picture: { alignItems: "center" },
}));

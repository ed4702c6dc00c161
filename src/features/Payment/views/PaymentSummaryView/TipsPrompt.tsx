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

const MAX_LOADING_MS = 1000;

/** Tells the crew to hand over the phone, until the user dismisses it for good. */
export function TipsPrompt() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const callToAction = useCallToAction(
		CallToActionName.BRISKO_PAYMENTS_TIPS_PASS_MOBILE_DEVICE_TO_CUSTOMER_CTA,
	);
	const { shouldShow, fetchCTAData } = callToAction;
	const sheetRef = useRef<ContentOverlayHandle>(null);
	useEffect(() => void fetchCTAData(), [fetchCTAData]);
	const openedAtRef = useRef(performance.now());
	useEffect(() => {
		// Later the client may already hold the phone.
		if (shouldShow && performance.now() - openedAtRef.current < MAX_LOADING_MS)
			sheetRef.current?.open();
	}, [shouldShow]);
	const closeAndRun = (onClose: () => void) => () => {
		sheetRef.current?.close();
		onClose();
	};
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
					onPress={closeAndRun(callToAction.setShown)}
				/>
				<Button
					type="tertiary"
					label={formatMessage(messages.clientsCanTipOverlaySecondaryButton)}
					onPress={closeAndRun(callToAction.dismiss)}
				/>
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-base"], padding: tokens["space-base"] },
	picture: { alignItems: "center" },
}));

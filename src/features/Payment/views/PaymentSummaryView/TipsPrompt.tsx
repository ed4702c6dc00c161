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

const PATIENCE = 1000;

/** Tells the crew to hand over the phone, until the user dismisses it for good. */
export function TipsPrompt() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const cta = useCallToAction(
		CallToActionName.BRISKO_PAYMENTS_TIPS_PASS_MOBILE_DEVICE_TO_CUSTOMER_CTA,
	);
	const { shouldShow, fetchCTAData } = cta;
	const sheet = useRef<ContentOverlayHandle>(null);
	useEffect(() => void fetchCTAData(), [fetchCTAData]);
	const begun = useRef(performance.now());
	useEffect(() => {
		// Later the client may already hold the phone.
		if (shouldShow && performance.now() - begun.current < PATIENCE) sheet.current?.open();
	}, [shouldShow]);
	const close = (decide: () => void) => () => {
		sheet.current?.close();
		decide();
	};
	return (
		<ContentOverlay
			ref={sheet}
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
					onPress={close(cta.setShown)}
				/>
				<Button
					type="tertiary"
					label={formatMessage(messages.clientsCanTipOverlaySecondaryButton)}
					onPress={close(cta.dismiss)}
				/>
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-base"], padding: tokens["space-base"] },
	picture: { alignItems: "center" },
}));

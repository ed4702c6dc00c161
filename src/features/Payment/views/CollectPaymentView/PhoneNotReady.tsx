import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { commonMessages } from "@/intl";
import {
	Button,
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { messages as readerMessages } from "../CardReaderPaymentView/messages";
import { messages } from "./messages";

/** Why this phone can't take a card yet. */
export type PhoneProblem = "terms" | "nfc" | "location" | "connection";

const problemTexts = {
	terms: { title: messages.termsTitle, text: messages.termsText },
	nfc: { title: messages.nfcTitle, text: messages.nfcText },
	location: { title: messages.locationTitle, text: messages.locationText },
	connection: {
		title: readerMessages.nativeErrorMessageHeader,
		text: readerMessages.phoneErrorMessage,
	},
};

interface PhoneNotReadyProps {
	problem: PhoneProblem;
	onOpenSettings: () => void;
	onTryAgain: () => Promise<unknown>;
	onClose: () => void;
}

/** Shows the problem, and opens the settings that solve it. */
export function PhoneNotReady({
	problem,
	onOpenSettings,
	onTryAgain,
	onClose,
}: PhoneNotReadyProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const sheetRef = useRef<ContentOverlayHandle>(null);
	const [retryCount, setRetryCount] = useState(0);
	// biome-ignore lint/correctness/useExhaustiveDependencies: opens again after each try that changed nothing
	useEffect(() => sheetRef.current?.open(), [retryCount]);
	const { title, text } = problemTexts[problem];
	const close = () => sheetRef.current?.close();
	/** The retry begins once the sheet has closed. */
	const shouldTryAgainRef = useRef(false);
	const handleClose = () => {
		onClose();
		if (!shouldTryAgainRef.current) return;
		shouldTryAgainRef.current = false;
		// If the retry finds the same problem, this component may stay mounted. The count then opens the sheet again.
		void onTryAgain().finally(() => setRetryCount((count) => count + 1));
	};
	return (
		<ContentOverlay
			ref={sheetRef}
			title={formatMessage(title)}
			showDismiss
			adjustToContentHeight
			onClose={handleClose}
		>
			<View style={styles.content}>
				<Text>{formatMessage(text)}</Text>
				{problem === "terms" ? (
					<Button label={formatMessage(messages.termsButton)} onPress={close} />
				) : (
					<>
						<Button
							label={formatMessage(messages.openSettings)}
							onPress={() => {
								close();
								onOpenSettings();
							}}
						/>
						<Button
							type="secondary"
							label={formatMessage(commonMessages.tryAgain)}
							onPress={() => {
								shouldTryAgainRef.current = true;
								close();
							}}
						/>
					</>
				)}
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-base"], padding: tokens["space-base"] },
}));

import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { successAnimation } from "@/components/ActionStatus/statusAnimations";
import { Animation } from "@/platform/animation";
import {
	Button,
	buildThemedStyles,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
} from "@/tessaline";
import { messages } from "./messages";

interface JobFormCompletedOverlayProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
	onDone: () => void;
	onKeepEditing: () => void;
	submissionState: "idle" | "submitting";
}

/** Shown once all required questions are answered. */
export function JobFormCompletedOverlay({
	overlayRef,
	onDone,
	onKeepEditing,
	submissionState,
}: JobFormCompletedOverlayProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.jobFormCompleted)}
			adjustToContentHeight
			onClose={onKeepEditing}
		>
			<Content childSpacing="small">
				<View style={styles.animation}>
					<Animation source={successAnimation} size={56} testID="SuccessAnimation" />
				</View>
				<Button
					label={formatMessage(messages.done)}
					loading={submissionState === "submitting"}
					onPress={onDone}
				/>
				<Button
					label={formatMessage(messages.keepEditing)}
					variation="cancel"
					type="secondary"
					onPress={() => overlayRef.current?.close()}
				/>
			</Content>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	animation: { alignItems: "center", paddingBottom: tokens["space-small"] },
}));

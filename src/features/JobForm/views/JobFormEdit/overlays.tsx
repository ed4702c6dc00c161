import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { successAnimation } from "@/components/ActionStatus/statusAnimations";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { Animation } from "@/platform/animation";
import {
	Button,
	buildThemedStyles,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { messages } from "./messages";

type OverlayRef = RefObject<ContentOverlayHandle | null>;

interface JobFormCompletedOverlayProps {
	overlayRef: OverlayRef;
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
				<View style={styles.mark}>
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

interface OfflineSaveOverlayProps {
	overlayRef: OverlayRef;
}

/** Shown if the form can't be sent now; its draft stays. */
export function OfflineSaveOverlay({ overlayRef }: OfflineSaveOverlayProps) {
	const { formatMessage } = useIntl();
	const leave = useCloseScreen();
	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.progressSaved)}
			adjustToContentHeight
		>
			<Content childSpacing="base">
				<Text>{formatMessage(messages.progressSavedDescription)}</Text>
				<Button
					label={formatMessage(messages.returnLater)}
					onPress={() => {
						overlayRef.current?.close();
						leave();
					}}
				/>
			</Content>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	mark: { alignItems: "center", paddingBottom: tokens["space-small"] },
}));

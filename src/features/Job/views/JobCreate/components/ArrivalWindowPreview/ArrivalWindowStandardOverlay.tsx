import { type Ref, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, ContentOverlay, type ContentOverlayHandle } from "@/tessaline";
import { ArrivalWindowChips } from "./ArrivalWindowChips";
import { messages } from "./messages";

export interface ArrivalWindowOverlayProps {
	ref: Ref<ContentOverlayHandle>;
	close: () => void;
	jobStartTime: Date;
	/** In minutes. */
	initialDuration: number;
	onSubmit: (minutes: number) => void;
}

/** Chooses the length of this job's arrival window. */
export function ArrivalWindowStandardOverlay({
	ref,
	close,
	jobStartTime,
	initialDuration,
	onSubmit,
	arrivalWindowCentered,
}: ArrivalWindowOverlayProps & { arrivalWindowCentered: boolean }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [selectedDuration, setSelectedDuration] = useState(initialDuration);
	// The overlay stays mounted while it is closed, so it follows the form's value.
	const [previousInitialDuration, setPreviousInitialDuration] = useState(initialDuration);
	if (previousInitialDuration !== initialDuration) {
		setPreviousInitialDuration(initialDuration);
		setSelectedDuration(initialDuration);
	}
	return (
		<ContentOverlay
			ref={ref}
			title={formatMessage(messages.arrivalWindowTitle)}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			isDraggable={false}
			onBeforeExit={() => {
				setSelectedDuration(initialDuration);
				close();
			}}
		>
			<View style={styles.content}>
				<ArrivalWindowChips
					selectedDuration={selectedDuration}
					setSelectedDuration={setSelectedDuration}
					jobStartTime={jobStartTime}
					arrivalWindowCentered={arrivalWindowCentered}
				/>
				<View style={styles.button}>
					<Button
						size="small"
						label={formatMessage(messages.setArrivalWindowButtonLabel)}
						onPress={() => {
							onSubmit(selectedDuration);
							close();
						}}
					/>
				</View>
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-large"], paddingVertical: tokens["space-base"] },
	button: { paddingHorizontal: tokens["space-base"] },
}));

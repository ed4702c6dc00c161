import { type RefObject, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, ContentOverlay, type ContentOverlayHandle } from "@/tessaline";
import { ArrivalWindowChips } from "./ArrivalWindowChips";
import { messages } from "./messages";

export interface ArrivalWindowOverlayProps {
	arrivalWindowOptionsRef: RefObject<ContentOverlayHandle | null>;
	jobStartTime: Date;
	/** In minutes; 0 for no window. */
	initialDuration: number;
	onSubmit: (minutes: number) => void;
}

interface ArrivalWindowStandardOverlayProps extends ArrivalWindowOverlayProps {
	arrivalWindowCentered: boolean;
}

/** Chooses the length of this job's arrival window. */
export function ArrivalWindowStandardOverlay({
	arrivalWindowOptionsRef,
	...choiceProps
}: ArrivalWindowStandardOverlayProps) {
	const { formatMessage } = useIntl();
	return (
		<ContentOverlay
			ref={arrivalWindowOptionsRef}
			title={formatMessage(messages.arrivalWindowTitle)}
			showDismiss
			adjustToContentHeight
			scrollEnabled
			isDraggable={false}
		>
			<DurationChoice
				{...choiceProps}
				// The business's usual length may arrive while the overlay is open.
				key={choiceProps.initialDuration}
				onSubmit={(minutes) => {
					choiceProps.onSubmit(minutes);
					arrivalWindowOptionsRef.current?.close();
				}}
			/>
		</ContentOverlay>
	);
}

function DurationChoice({
	jobStartTime,
	initialDuration,
	arrivalWindowCentered,
	onSubmit,
}: Omit<ArrivalWindowStandardOverlayProps, "arrivalWindowOptionsRef">) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [selectedDuration, setSelectedDuration] = useState(initialDuration);
	return (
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
					onPress={() => onSubmit(selectedDuration)}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-large"], paddingVertical: tokens["space-base"] },
	button: { paddingHorizontal: tokens["space-base"] },
}));

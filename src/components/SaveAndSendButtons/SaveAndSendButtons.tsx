/*
 * Offers two ways to save a record through the same `submit`. The pressed button is noted in a ref
 * that the caller owns, so the caller's code can tell whether to send the record afterwards. The
 * same ref decides which button shows the loading state. The buttons stand side by side, or below
 * each other when `useStackedButtons` says so.
 */
import type { RefObject } from "react";
import { View } from "react-native";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { Button, buildThemedStyles, type SubmitForm, useStackedButtons } from "@/tessaline";

interface SaveAndSendButtonsProps {
	submit: SubmitForm;
	isSubmitting: boolean;
	/** Whether to send the record after it is saved, depending on the pressed button. */
	sendAfterSaveRef: RefObject<boolean>;
	sendLabel: string;
	saveLabel: string;
}

/** Two buttons that save a record: one also sends it to the client. Both are disabled while one runs. */
export function SaveAndSendButtons({
	submit,
	isSubmitting,
	sendAfterSaveRef,
	sendLabel,
	saveLabel,
}: SaveAndSendButtonsProps) {
	const styles = useStyles();
	const [save] = useOneAtATime(({ sendAfterSave }: { sendAfterSave: boolean }) => {
		// Has to come before `submit()`: otherwise the submission could read the choice of an
		// earlier press.
		sendAfterSaveRef.current = sendAfterSave;
		return submit();
	});
	// The order matters: `onTextLayoutOf(0)` and `onTextLayoutOf(1)` below refer to positions in
	// this array.
	const { isStacked, onTextLayoutOf } = useStackedButtons([
		{ label: sendLabel },
		{ label: saveLabel },
	]);
	// Changing a ref doesn't rerender, but the change of `isSubmitting` does, and by then the ref
	// is set. The ref keeps its value after a submission, so it counts only together with
	// `isSubmitting`.
	const isSending = isSubmitting && sendAfterSaveRef.current;
	return (
		<View style={[styles.buttons, isStacked && styles.stacked]}>
			<View style={!isStacked && styles.primary}>
				<Button
					label={sendLabel}
					loading={isSending}
					disabled={isSubmitting && !isSending}
					onPress={() => save({ sendAfterSave: true })}
					onTextLayout={onTextLayoutOf(0)}
				/>
			</View>
			<View style={!isStacked && styles.secondary}>
				<Button
					label={saveLabel}
					type="tertiary"
					loading={isSubmitting && !isSending}
					disabled={isSending}
					onPress={() => save({ sendAfterSave: false })}
					onTextLayout={onTextLayoutOf(1)}
				/>
			</View>
		</View>
	);
}

/**
 * Side by side, the send button gets two thirds of the width left by the gap and the save button
 * one third. When stacked, neither share is applied, as it would then divide the height.
 */
const useStyles = buildThemedStyles((tokens) => ({
	buttons: { flexDirection: "row", gap: tokens["space-small"] },
	stacked: { flexDirection: "column" },
	primary: { flex: 2 },
	secondary: { flex: 1 },
}));

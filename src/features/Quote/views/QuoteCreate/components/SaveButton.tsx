import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, type SubmitForm } from "@/tessaline";
import { messages } from "../messages";

interface SaveButtonProps {
	submitQuote: SubmitForm;
	isSubmitting: boolean;
	/** Whether the quote is to be sent once it is saved: what the press that began the save said. */
	sendAfterSaveRef: RefObject<boolean>;
	/** A save is under way, whatever is drawn by now. */
	isSavingRef: RefObject<boolean>;
}

/** Two ways to save. While one runs both rest. */
export function SaveButton({
	submitQuote,
	isSubmitting,
	sendAfterSaveRef,
	isSavingRef,
}: SaveButtonProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const save = (sendAfterSave: boolean) => async () => {
		if (isSavingRef.current) return;
		isSavingRef.current = true;
		sendAfterSaveRef.current = sendAfterSave;
		try {
			await submitQuote();
		} finally {
			isSavingRef.current = false;
		}
	};
	const isSending = isSubmitting && sendAfterSaveRef.current;
	return (
		<View style={styles.buttons}>
			<View style={styles.primary}>
				<Button
					label={formatMessage(messages.reviewAndSend)}
					loading={isSending}
					disabled={isSubmitting && !isSending}
					onPress={save(true)}
				/>
			</View>
			<View style={styles.secondary}>
				<Button
					label={formatMessage(messages.save)}
					type="tertiary"
					loading={isSubmitting && !isSending}
					disabled={isSending}
					onPress={save(false)}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	buttons: { flexDirection: "row", gap: tokens["space-small"] },
	primary: { flex: 2 },
	secondary: { flex: 1 },
}));

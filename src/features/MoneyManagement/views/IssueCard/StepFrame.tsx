import { type PropsWithChildren, useEffect } from "react";
import { useFormContext } from "react-hook-form";
import { View } from "react-native";
import { useConfirmBeforeBack } from "@/hooks/useConfirmBeforeBack";
import { Button, buildThemedStyles } from "@/tessaline";

interface StepFrameProps {
	hasEdits: boolean;
	/** Prevents leaving, since the user would never learn whether the card was issued. */
	isBusy: boolean;
}

/** Around each step, but not the result: asks before typed values are discarded. */
export function StepFrame({ hasEdits, isBusy, children }: PropsWithChildren<StepFrameProps>) {
	useConfirmBeforeBack({ alwaysPreventBack: isBusy, shouldShowAlert: hasEdits });
	return children;
}

/** Reports the first edit of a step's form. */
export function FirstEditReport({ onFirstEdit }: { onFirstEdit: () => void }) {
	const { isDirty } = useFormContext().formState;
	useEffect(() => {
		if (isDirty) onFirstEdit();
	}, [isDirty, onFirstEdit]);
	return null;
}

interface StepButtonsProps {
	label: string;
	backLabel: string;
	onPress: () => void;
	onBack: () => void;
	loading?: boolean;
}

export function StepButtons({ label, backLabel, onPress, onBack, loading }: StepButtonsProps) {
	const styles = useStyles();
	return (
		<View style={styles.buttons}>
			<Button label={label} onPress={onPress} loading={loading} />
			<Button
				label={backLabel}
				type="tertiary"
				variation="cancel"
				onPress={onBack}
				disabled={loading}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ buttons: { gap: tokens["space-small"] } }));

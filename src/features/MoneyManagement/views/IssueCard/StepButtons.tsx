/*
 * Stacks the button that continues above the one that goes back. While `loading` is set, the lower
 * one is disabled, so that a press on it can't leave the step during a request.
 */
import { View } from "react-native";
import { Button, buildThemedStyles } from "@/tessaline";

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

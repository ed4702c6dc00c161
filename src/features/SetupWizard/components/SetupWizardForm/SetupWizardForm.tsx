import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { buildThemedStyles, ProgressBar } from "@/tessaline";
import { useStepPlace } from "../../hooks";

/** A step of the wizard, under the bar that tells how far it is. */
export function SetupWizardForm({ children }: PropsWithChildren) {
	const { setupWizardSteps, currentIndex } = useStepPlace();
	const { left, right } = useSafeAreaInsets();
	const styles = useStyles();
	return (
		<View style={[styles.screen, { paddingLeft: left, paddingRight: right }]}>
			<View style={styles.progress}>
				<ProgressBar size="small" current={currentIndex + 1} total={setupWizardSteps.length} />
			</View>
			<View style={styles.step}>{children}</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	// What scrolls under it never touches the bar.
	progress: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-small"] },
	step: { flex: 1 },
}));

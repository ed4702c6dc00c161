import { type PropsWithChildren, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { buildThemedStyles, ProgressBar, ScrolledContext } from "@/tessaline";
import { useStepPosition } from "../../hooks";

export interface StepProgress {
	current: number;
	total: number;
}

interface Props {
	/** By default, the step's position in the wizard. */
	progress?: StepProgress;
}

/** A step of the wizard, below the progress bar. */
export function SetupWizardForm({ children, progress }: PropsWithChildren<Props>) {
	const { setupWizardSteps, currentIndex } = useStepPosition();
	const { left, right } = useSafeAreaInsets();
	const [isScrolled, setIsScrolled] = useState(false);
	const styles = useStyles();
	const stepPosition = { current: currentIndex + 1, total: setupWizardSteps.length };
	const { current, total } = progress ?? stepPosition;
	return (
		<View style={[styles.screen, { paddingLeft: left, paddingRight: right }]}>
			<View style={[styles.progress, isScrolled && styles.progressWithLine]}>
				<ProgressBar size="small" current={current} total={total} />
			</View>
			<View style={styles.step}>
				<ScrolledContext value={setIsScrolled}>{children}</ScrolledContext>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	// Keeps scrolled content away from the bar.
	progress: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-small"] },
	// The line belongs to the bar, not the header: the bar doesn't scroll either.
	progressWithLine: {
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
		marginBottom: -tokens["border-base"],
	},
	step: { flex: 1 },
}));

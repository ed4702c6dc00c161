import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { buildThemedStyles, ProgressBar } from "@/tessaline";

const STEP_COUNT = 2;

/** The layout of a sign-up screen. `step`, counted from 1, is its progress. */
export function SignUpForm({ children, step }: PropsWithChildren<{ step?: number }>) {
	const { left, right } = useSafeAreaInsets();
	const styles = useStyles();
	return (
		<View style={[styles.screen, { paddingLeft: left, paddingRight: right }]}>
			{step === undefined ? null : (
				<View style={styles.progress}>
					<ProgressBar size="small" current={step} total={STEP_COUNT} />
				</View>
			)}
			<View style={styles.content}>{children}</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	progress: { paddingHorizontal: tokens["space-base"] },
	content: { flex: 1 },
}));

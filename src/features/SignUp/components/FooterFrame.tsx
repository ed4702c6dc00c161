import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { TOSFooter } from "@/components/TOSFooter";
import { buildThemedStyles } from "@/tessaline";

interface Props {
	/** The label of the button that agrees to the terms. */
	buttonText: string;
	setFooterHeight: (height: number) => void;
}

/** Below a sign-up form: other ways to sign up, and the terms that the button accepts. */
export function FooterFrame({ buttonText, setFooterHeight, children }: PropsWithChildren<Props>) {
	const styles = useStyles();
	return (
		<View
			style={styles.footer}
			testID="signUpFooter-container"
			onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
		>
			{children}
			<TOSFooter buttonText={buttonText} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	footer: {
		// Keeps the terms near the button that accepts them, however short the form is.
		marginTop: "auto",
		alignItems: "center",
		gap: tokens["space-small"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));

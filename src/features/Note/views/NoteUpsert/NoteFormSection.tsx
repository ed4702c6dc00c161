import type { ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles, Heading } from "@/tessaline";

interface NoteFormSectionProps {
	title?: string;
	children: ReactNode;
}

/** A part of the note's form, separated from the next one. */
export function NoteFormSection({ title, children }: NoteFormSectionProps) {
	const styles = useStyles();
	return (
		<View style={styles.section}>
			{title ? <Heading level="subHeading">{title}</Heading> : null}
			{children}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	section: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-base"],
		marginBottom: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
}));

import { useEffect, useState } from "react";
import { View } from "react-native";
import { buildThemedStyles, Disclosure, Heading, Text, useTessalineTheme } from "@/tessaline";

interface CollapsableMessageTemplateProps {
	headerText: string;
	content: string;
	defaultOpen: boolean;
}

/** By then, the template is shown in its first state. */
const FIRST_APPEARANCE_MS = 500;

/** A preview of a message to the client, which can be collapsed. */
export function CollapsableMessageTemplate({
	headerText,
	content,
	defaultOpen,
}: CollapsableMessageTemplateProps) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const [isOpen, setIsOpen] = useState(defaultOpen);
	// Only presses are animated, not how the template first appears.
	const [animationDuration, setAnimationDuration] = useState(0);
	useEffect(() => {
		const timer = setTimeout(
			() => setAnimationDuration(tokens["timing-slowest"]),
			FIRST_APPEARANCE_MS,
		);
		return () => clearTimeout(timer);
	}, [tokens]);
	return (
		<Disclosure
			header={<Heading level="subHeading">{headerText}</Heading>}
			open={isOpen}
			onToggle={() => setIsOpen(!isOpen)}
			animationDuration={animationDuration}
			content={
				<View style={styles.message}>
					<Text>{content}</Text>
				</View>
			}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	message: {
		marginBottom: tokens["space-small"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface--background"],
		borderRadius: tokens["radius-larger"],
	},
}));

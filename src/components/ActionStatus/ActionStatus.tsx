/*
 * Lays out the outcome of an action in a column: a mark, the texts and, if there are any, the
 * buttons. The status only chooses the mark, which is a static icon for a notice and a Lottie
 * animation otherwise. Texts and handlers come from the caller, and the component keeps no state
 * of its own.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Animation } from "@/platform/animation";
import { Announced, Button, buildThemedStyles, Heading, Icon, Text } from "@/tessaline";
import { failureAnimation, successAnimation } from "./statusAnimations";

interface ActionStatusProps {
	/** A notice is neither success nor failure, but something that matters now. */
	status: "success" | "error" | "notice";
	heading: string;
	subHeading?: string;
	/**
	 * A label and its handler belong together: with only one of the two, the button isn't drawn.
	 */
	primaryActionButtonLabel?: string;
	onPressPrimaryAction?: () => void;
	secondaryActionButtonLabel?: string;
	onPressSecondaryAction?: () => void;
	/** Shown above the last button. */
	children?: ReactNode;
}

/** The result of an important action: an animated icon, what happened, and what to do next. */
export function ActionStatus({
	status,
	heading,
	subHeading,
	primaryActionButtonLabel,
	onPressPrimaryAction,
	secondaryActionButtonLabel,
	onPressSecondaryAction,
	children,
}: ActionStatusProps) {
	const styles = useStyles();
	// Holds the handler, or the missing or empty value that stopped the check, not a boolean. It
	// is therefore only used as a condition and never rendered itself.
	const hasPrimary = primaryActionButtonLabel && onPressPrimaryAction;
	const hasSecondary = secondaryActionButtonLabel && onPressSecondaryAction;
	// The secondary button comes first and the primary one last, with the children between them.
	// The children are part of the block of actions, so they appear only if at least one button
	// does.
	return (
		<View style={styles.column}>
			<View style={styles.mark}>
				{status === "notice" ? (
					<View style={styles.notice}>
						<Icon name="info" size="large" color="informative" />
					</View>
				) : (
					<Animation
						source={status === "success" ? successAnimation : failureAnimation}
						size={56}
						testID={`${status}Animation`}
					/>
				)}
			</View>
			<Announced style={styles.texts}>
				<Heading level="subHeading" align="center">
					{heading}
				</Heading>
				{subHeading ? (
					<Text align="center" variation="subdued">
						{subHeading}
					</Text>
				) : null}
			</Announced>
			{hasPrimary || hasSecondary ? (
				<View style={styles.actions}>
					{hasSecondary ? (
						<Button
							type="tertiary"
							label={secondaryActionButtonLabel}
							onPress={onPressSecondaryAction}
						/>
					) : null}
					{children}
					{hasPrimary ? (
						<Button label={primaryActionButtonLabel} onPress={onPressPrimaryAction} />
					) : null}
				</View>
			) : null}
		</View>
	);
}

/**
 * The notice's circle is 56 wide, the same as the animation's size, so the texts below start at
 * the same height for each status. Its radius of 28 is half of that, which makes it round.
 */
const useStyles = buildThemedStyles((tokens) => ({
	column: { gap: tokens["space-base"], padding: tokens["space-base"] },
	mark: { alignItems: "center" },
	notice: {
		width: 56,
		height: 56,
		borderRadius: 28,
		alignItems: "center",
		justifyContent: "center",
		backgroundColor: tokens["color-informative--surface"],
	},
	texts: { gap: tokens["space-smaller"] },
	actions: { gap: tokens["space-small"] },
}));

import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, Heading, IconButton, Text } from "@/tessaline";
import { messages } from "./messages";

interface TipCardSlide {
	title?: string;
	text: string;
}

interface TipCardProps {
	/** At least one. */
	slides: readonly TipCardSlide[];
	/** Replaces "Next" and "Got It". */
	customPrimaryButtonText?: string;
	showSlideCounter?: boolean;
	/** Called when the cross is pressed. */
	onDismiss?: () => void;
	/** Called when the button on the last slide is pressed. */
	onFinish?: () => void;
	/** Whether the last slide has a button. */
	hasCTA?: boolean;
	withOuterSpacing?: boolean;
}

/** A tip in one or more short slides. */
export function TipCard({
	slides,
	customPrimaryButtonText,
	showSlideCounter = true,
	onDismiss,
	onFinish,
	hasCTA = true,
	withOuterSpacing = true,
}: TipCardProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [position, setPosition] = useState(0);
	const lastIndex = slides.length - 1;
	const index = Math.min(position, lastIndex);
	const slide = slides[index];
	const isLast = index === lastIndex;
	const hasPrimaryButton = !isLast || hasCTA;
	return (
		<View
			accessibilityLabel={formatMessage(messages.TipCardAccessibilityLabel)}
			importantForAccessibility="no"
			style={[styles.container, withOuterSpacing && styles.outer]}
		>
			<View style={styles.card}>
				<View style={styles.top}>
					<View style={styles.slide}>
						{slide?.title ? <Heading level="subHeading">{slide.title}</Heading> : null}
						<Text>{slide?.text}</Text>
					</View>
					<IconButton
						name="cross"
						accessibilityLabel={formatMessage(messages.dismissA11yLabel)}
						onPress={onDismiss}
					/>
				</View>
				{lastIndex > 0 || hasPrimaryButton ? (
					<View style={styles.bottom}>
						<View style={styles.counter}>
							{/* Not translated. */}
							{showSlideCounter && lastIndex > 0 ? (
								<Text variation="subdued">{`${index + 1} of ${slides.length}`}</Text>
							) : null}
						</View>
						{index > 0 ? (
							<Button
								size="small"
								fullWidth={false}
								variation="learning"
								type={hasPrimaryButton ? "tertiary" : "primary"}
								label={formatMessage(messages.previous)}
								onPress={() => setPosition(index - 1)}
							/>
						) : null}
						{hasPrimaryButton ? (
							<Button
								size="small"
								fullWidth={false}
								variation="learning"
								label={
									customPrimaryButtonText ?? formatMessage(isLast ? messages.gotIt : messages.next)
								}
								onPress={isLast ? onFinish : () => setPosition(index + 1)}
							/>
						) : null}
					</View>
				) : null}
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	container: { width: "100%" },
	outer: { padding: tokens["space-base"] },
	card: {
		rowGap: tokens["space-slim"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-base"],
	},
	top: { flexDirection: "row", alignItems: "flex-start", columnGap: tokens["space-small"] },
	slide: { flex: 1, rowGap: tokens["space-smaller"] },
	bottom: { flexDirection: "row", alignItems: "center", columnGap: tokens["space-base"] },
	counter: { flex: 1 },
}));

import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { device } from "@/platform/device";
import { buildThemedStyles, Heading, ProgressBar, Typography } from "@/tessaline";
import { ForwardButton } from "./CarouselButtons";
import { CarouselDots, DotVariation } from "./CarouselDots";
import { useFullCarousel } from "./FullCarouselProvider";
import { isSmallestScreenHeight } from "./isSmallestScreenHeight";
import { messages } from "./messages";
import { SlideContent } from "./SlideContent";

interface Props {
	/** The picture. */
	content: ReactNode;
	headline: string;
	description?: ReactNode;
	confirmButtonText?: string;
	skipButtonText?: string;
	onConfirm?: () => unknown;
	onSkip?: () => unknown;
	hasSkipButton?: boolean;
}

/** One slide: a picture, its text, and buttons. */
export function FullCarouselSlide({
	content,
	headline,
	description,
	confirmButtonText,
	skipButtonText,
	onConfirm,
	onSkip,
	hasSkipButton = false,
}: Props) {
	const { formatMessage } = useIntl();
	const { currentSlideIndex, length, progressIndicator } = useFullCarousel();
	const styles = useStyles();
	return (
		<>
			{/* The buttons stay visible. */}
			<SlideContent>
				{progressIndicator === "bar" ? (
					<View style={styles.progress}>
						<ProgressBar size="small" current={currentSlideIndex + 1} total={length} />
					</View>
				) : null}
				<View style={styles.content}>{content}</View>
				<View style={styles.texts}>
					<View style={styles.headline}>
						<Heading level="subtitle" align="center">
							{headline}
						</Heading>
					</View>
					{description ? (
						<View style={styles.description}>
							{typeof description === "string" ? (
								<Typography
									align="center"
									color="blueDark"
									lineHeight={isSmallestScreenHeight ? "large" : "larger"}
								>
									{description}
								</Typography>
							) : (
								description
							)}
						</View>
					) : null}
				</View>
			</SlideContent>
			<View style={styles.buttons}>
				{progressIndicator === "dots" ? (
					<View style={styles.dots}>
						<CarouselDots variation={DotVariation.Basic} />
					</View>
				) : null}
				<ForwardButton
					label={confirmButtonText ?? formatMessage(messages.nextDefaultButtonLabel)}
					onPress={onConfirm}
				/>
				{hasSkipButton ? (
					<ForwardButton
						label={skipButtonText ?? formatMessage(messages.skipDefaultButtonLabel)}
						variation="cancel"
						type="tertiary"
						onPress={onSkip}
					/>
				) : null}
			</View>
		</>
	);
}

/** The picture's share of a slide's free height; the texts have 3. */
const getPictureShare = () => {
	if (device.isTablet()) return 11;
	return isSmallestScreenHeight ? 4 : 5.5;
};

const useStyles = buildThemedStyles((tokens) => ({
	progress: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-base"] },
	content: { flexGrow: getPictureShare(), width: "100%", alignItems: "center" },
	texts: {
		flexGrow: 3,
		width: "100%",
		maxWidth: 400,
		alignSelf: "center",
		alignItems: "center",
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
	},
	headline: { maxWidth: 350 },
	description: { paddingTop: tokens[isSmallestScreenHeight ? "space-small" : "space-base"] },
	buttons: { padding: tokens["space-base"], gap: tokens["space-small"] },
	dots: { paddingBottom: tokens[isSmallestScreenHeight ? "space-base" : "space-large"] },
}));

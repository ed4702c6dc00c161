import type { ReactNode } from "react";
import { View } from "react-native";
import { SlideContent } from "@/components/FullCarousel";
import { buildThemedStyles, Heading, Typography } from "@/tessaline";

interface Props {
	/** The picture. */
	content: ReactNode;
	headline: string;
	description: ReactNode;
}

/** A picture above its texts. Unlike the slide of the same name in a carousel, it has no buttons. */
export function FullCarouselSlide({ content, headline, description }: Props) {
	const styles = useStyles();
	return (
		<SlideContent>
			<View style={styles.content}>{content}</View>
			<View style={styles.texts}>
				<Heading level="subtitle" align="center">
					{headline}
				</Heading>
				{typeof description === "string" ? (
					<Typography align="center" color="blueDark" lineHeight="larger">
						{description}
					</Typography>
				) : (
					description
				)}
			</View>
		</SlideContent>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
	texts: { minHeight: "28%", justifyContent: "center", gap: tokens["space-base"] },
}));

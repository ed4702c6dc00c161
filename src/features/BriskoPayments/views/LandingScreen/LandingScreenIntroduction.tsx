import { useIntl } from "react-intl";
import { View } from "react-native";
import { BriskoPaymentsValuePropositions } from "@/hooks/useBriskoPaymentsValuePropositions";
import { buildThemedStyles, Heading, Text, useFreeSpace, useTessalineTheme } from "@/tessaline";
import { SetUpPicture } from "../../components/SetUpStep";
import { hero, paymentsMessaging } from "../../components/SetUpStep/pictures";
import { messages } from "./messages";
import { useFirstSectionHeight } from "./useFirstSectionHeight";

const headings = {
	[BriskoPaymentsValuePropositions.Faster]: messages.landingScreenHeadingFasterVariant,
	[BriskoPaymentsValuePropositions.Easier]: messages.landingScreenHeadingEasierVariant,
	[BriskoPaymentsValuePropositions.Elevated]: messages.landingScreenHeadingElevatedVariant,
	[BriskoPaymentsValuePropositions.NotFound]: messages.landingScreenHeadingElevatedVariant,
};
const descriptions = {
	[BriskoPaymentsValuePropositions.Faster]: messages.landingScreenDescriptionTextFasterVariant,
	[BriskoPaymentsValuePropositions.Easier]: messages.landingScreenDescriptionTextEasierVariant,
	[BriskoPaymentsValuePropositions.Elevated]: messages.landingScreenDescriptionTextElevatedVariant,
	[BriskoPaymentsValuePropositions.NotFound]: messages.landingScreenDescriptionTextElevatedVariant,
};

const MAX_PICTURE_WIDTH_PX = 480;

interface Props {
	countryCode: string | undefined;
	valueProposition: BriskoPaymentsValuePropositions;
}

/** The first section of the page, which fills the screen until the user scrolls. */
export function LandingScreenIntroduction({ countryCode, valueProposition }: Props) {
	const { formatMessage } = useIntl();
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	const { width } = useFreeSpace();
	const minHeight = useFirstSectionHeight();
	return (
		<View style={[styles.section, { minHeight }]}>
			<View style={styles.picture}>
				<SetUpPicture
					shapes={countryCode === "US" ? paymentsMessaging : hero}
					width={Math.min(MAX_PICTURE_WIDTH_PX, width - 2 * tokens["space-base"])}
					accessibilityLabel={formatMessage(messages.imageLabel)}
				/>
			</View>
			<Text variation="interactive" emphasis="strong">
				{formatMessage(messages.landingScreenSubheading)}
			</Text>
			<Heading level="title">{formatMessage(headings[valueProposition])}</Heading>
			<Text>{formatMessage(descriptions[valueProposition])}</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	section: { gap: tokens["space-small"] },
	picture: { flex: 1, justifyContent: "center" },
}));

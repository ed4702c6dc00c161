import { useIntl } from "react-intl";
import { Content, Heading, Link, Text, useFreeSpace, useTessalineTheme } from "@/tessaline";
import { SetUpPicture } from "../../components/SetUpStep";
import { useTapToPayLearnMore } from "../../hooks/useTapToPayLearnMore";
import { messages } from "./messages";
import type { ContentItem } from "./useGetLandingScreenContentData";

const MAX_PICTURE_WIDTH_PX = 420;

export function LandingScreenContentItem({
	imageSource,
	title,
	descriptionText,
	shouldShowLearnMore,
}: ContentItem) {
	const { formatMessage } = useIntl();
	const { tokens } = useTessalineTheme();
	const { width } = useFreeSpace();
	return (
		<Content spacing="none" childSpacing="small">
			<SetUpPicture
				shapes={imageSource}
				width={Math.min(MAX_PICTURE_WIDTH_PX, width - 2 * tokens["space-large"])}
				accessibilityLabel={formatMessage(messages.imageLabel)}
			/>
			<Heading level="subtitle">{title}</Heading>
			{descriptionText ? <Text>{descriptionText}</Text> : null}
			{shouldShowLearnMore ? <TapToPayTerms /> : null}
		</Content>
	);
}

function TapToPayTerms() {
	const { formatMessage } = useIntl();
	const learnMore = useTapToPayLearnMore({
		errorMessage: formatMessage(messages.systemErrorMessage),
		bottomTabsVisible: true,
	});
	return (
		<Text level="textSupporting" variation="textSecondary">
			{formatMessage(messages.tapToPayTermsApply)}{" "}
			<Link level="textSupporting" onPress={() => void learnMore()}>
				{formatMessage(messages.tapToPayLearnMore)}
			</Link>
		</Text>
	);
}

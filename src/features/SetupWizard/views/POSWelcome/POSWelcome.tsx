/*
 * Shows a welcome screen with a picture, a short list of what the app can do and a button that
 * opens the next screen. It is tied to a call to action: showing the screen reports a view and
 * marks it as shown, and pressing the button reports a click and a conversion before navigating.
 */
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { NavigationHeader } from "@/components/NavigationHeader";
import { Picture } from "@/components/Picture";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { open, POS_HOW_IT_WORKS_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles, Heading, Text, TextList, useFreeSpace } from "@/tessaline";
import { messages } from "./messages";
import { welcomePicture } from "./picture";

/** Greets a seller at the point of sale, once, and leads to what a payment looks like. */
export function POSWelcome() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { width, height } = useFreeSpace();
	const { setShown, convert, trackCTAViewed, trackCTAClicked } = useCallToAction(
		CallToActionName.MOBILE_POS_APP_WELCOME_VIEW,
		"POS Home",
	);
	// Kept in an effect so that rendering again doesn't count another view. It repeats only if one
	// of the two functions changes identity.
	useEffect(() => {
		trackCTAViewed();
		setShown();
	}, [trackCTAViewed, setShown]);
	// A square that fits the width and takes at most half the height, leaving room for the texts:
	// 390 by 844 gives 390, and 844 by 390 gives 195.
	const pictureSize = Math.min(width, height / 2);
	// The button sits in the bar, outside the scroll view, so it stays in reach when the texts are
	// longer than the screen.
	return (
		<>
			<NavigationHeader showBriskoAiIcon={false} />
			<BottomBarLayout
				barElement={
					<Button
						label={formatMessage(messages.getStartedButtonLabel)}
						onPress={() => {
							// Click and conversion are recorded first, so neither depends on this
							// screen still being there after the navigation.
							trackCTAClicked();
							convert();
							open(POS_HOW_IT_WORKS_ROUTE);
						}}
					/>
				}
			>
				<ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
					<View style={styles.picture}>
						<Picture
							shapes={welcomePicture}
							grid={[320, 320]}
							width={pictureSize}
							height={pictureSize}
							testID="pos-welcome-image"
						/>
					</View>
					<Heading level="subtitle" align="center">
						{formatMessage(messages.title)}
					</Heading>
					<View style={styles.texts}>
						<Text>{formatMessage(messages.descriptionItemsPreText)}</Text>
						<TextList
							items={[
								formatMessage(messages.descriptionItem1),
								formatMessage(messages.descriptionItem2),
								formatMessage(messages.descriptionItem3),
							]}
						/>
					</View>
				</ScrollView>
			</BottomBarLayout>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-base"] },
	picture: { alignItems: "center" },
	texts: { gap: tokens["space-small"], paddingTop: tokens["space-base"] },
}));

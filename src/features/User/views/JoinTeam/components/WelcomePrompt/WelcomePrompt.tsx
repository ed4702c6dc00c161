import { useIntl } from "react-intl";
import { ScrollView, StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isSmallestScreenHeight } from "@/components/FullCarousel";
import { Picture } from "@/components/Picture";
import { useAuthenticationDispatch } from "@/modules/Authentication/state";
import { Button, buildThemedStyles, Heading, tokens, useFreeSpace } from "@/tessaline";
import { CTA_CLICKED, useRecordEvent } from "@/utils/analytics";
import { messages } from "./messages";
import { thumbsUp } from "./thumbsUp";

const PICTURE_SIZE_PX = isSmallestScreenHeight ? 160 : 220;

/** The last step of joining a team: "Get Started" leads into the app. */
export function WelcomePrompt({ name }: { name: string }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { bottom } = useSafeAreaInsets();
	const paddingTop = useFreeSpace().height * (isSmallestScreenHeight ? 0.05 : 0.1);
	const dispatch = useAuthenticationDispatch();
	const trackGetStarted = useRecordEvent({
		name: CTA_CLICKED,
		customAttributes: { source: "Non-admin Get Started", name: "Clicked Get Started" },
		sendToAmplitude: true,
	});
	return (
		<View style={[styles.screen, { paddingBottom: bottom + tokens["space-base"] }]}>
			<StatusBar barStyle="light-content" />
			<ScrollView
				contentContainerStyle={[styles.content, { paddingTop }]}
				testID="welcomePromptContainer"
			>
				<Heading level="title" align="center" reverseTheme>
					{formatMessage(messages.successHeader, { name })}
				</Heading>
				<Picture
					shapes={thumbsUp}
					grid={[200, 200]}
					width={PICTURE_SIZE_PX}
					height={PICTURE_SIZE_PX}
					testID="thumbsUpImage"
				/>
				<Heading level="subtitle" align="center" reverseTheme>
					{formatMessage(messages.successSubHeader)}
				</Heading>
			</ScrollView>
			<Button
				label={formatMessage(messages.getStarted)}
				onPress={() => {
					trackGetStarted();
					dispatch({ type: "JOIN_TEAM_COMPLETE" });
				}}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: {
		flex: 1,
		paddingHorizontal: tokens["space-base"],
		backgroundColor: tokens["color-blue"],
	},
	content: {
		flexGrow: 1,
		alignItems: "center",
		gap: tokens[isSmallestScreenHeight ? "space-small" : "space-large"],
	},
}));

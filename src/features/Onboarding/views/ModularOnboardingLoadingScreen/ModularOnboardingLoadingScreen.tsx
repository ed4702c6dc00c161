/*
 * Shows the industry's picture over the whole screen, with a text and a progress bar at the
 * bottom. LoadingBar is the clock: it calls setMessageIndex partway, which swaps the welcome for
 * the testimonial, and onComplete at the end, which opens the benefits flow. The user does
 * nothing, so without the bar the screen would stay for good.
 */
import { StackActions, useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Shape } from "@/components/Picture";
import { BENEFITS_FLOW_ROUTE } from "@/navigation/routes";
import { buildThemedStyles, tokens } from "@/tessaline";
import { Background } from "./Background";
import { LoadingBar } from "./components/LoadingBar";
import { LoadingTestimonialText } from "./components/LoadingTestimonialText";
import { LoadingWelcomeText } from "./components/LoadingWelcomeText";
import { useLoadingScreenTracking } from "./useLoadingScreenTracking";

interface Props {
	account: { industry?: string | null; name: string };
	user: { firstName: string; name: string };
	loadingImage: readonly Shape[];
}

/** Welcomes the new owner while the company is "set up", and leads on by itself. */
export function ModularOnboardingLoadingScreen({ account, user, loadingImage }: Props) {
	const navigation = useNavigation();
	const { top, bottom } = useSafeAreaInsets();
	const styles = useStyles();
	// 0 shows the welcome, any other index the testimonial.
	const [messageIndex, setMessageIndex] = useState(0);
	const { trackLoadingScreenComplete } = useLoadingScreenTracking();
	// Replacing the route, rather than pushing one, takes this screen off the stack, so going back
	// doesn't start the wait again. The function is new on each render, which doesn't disturb the
	// bar, as it reads its callbacks through a ref.
	const openBenefits = () => {
		trackLoadingScreenComplete();
		navigation.dispatch(StackActions.replace(BENEFITS_FLOW_ROUTE));
	};
	// The safe area is added to the normal spacing and applied to the content alone, so the
	// picture still reaches under the status bar.
	const insets = {
		paddingTop: top + tokens["space-base"],
		paddingBottom: bottom + tokens["space-large"],
	};
	// Background is positioned absolutely and comes first, so the content lies over it. LoadingBar
	// stands outside the condition: swapping the texts must not remount it, or its progress would
	// begin again at 0.
	return (
		<View style={styles.screen} testID="modular-onboarding-loading-screen">
			<StatusBar barStyle="light-content" />
			<Background shapes={loadingImage} />
			<View style={[styles.content, insets]} testID="modular-onboarding-loading-content">
				{messageIndex === 0 ? (
					<LoadingWelcomeText account={account} user={user} />
				) : (
					<LoadingTestimonialText account={account} />
				)}
				<LoadingBar onComplete={openBenefits} setMessageIndex={setMessageIndex} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, overflow: "hidden" },
	content: {
		flex: 1,
		justifyContent: "flex-end",
		gap: tokens["space-large"],
		paddingHorizontal: tokens["space-base"],
	},
}));

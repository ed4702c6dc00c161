import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { ScrollView, View } from "react-native";
import { useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { SetUpProvider } from "@/features/BriskoPayments/forScreens";
import { Greeting } from "@/features/Home/forScreens";
import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	open,
	POS_PAYMENTS_SET_UP_STACK_ROUTE,
} from "@/navigation/routes";
import { buildThemedStyles, useReportScrolled } from "@/tessaline";
import { POSHomeAppBar } from "../../components/POSAppBar";
import { StripeSetupState, useSetupProgressState } from "../../hooks/useSetupProgressState";
import { PosEvent, trackPosEvent } from "../../utils/posEvents";
import { CollectPaymentButton } from "./CollectPaymentButton";
import { SetupProgressBanner } from "./SetupProgressBanner";
import { useCancelInterruptedSale } from "./useCancelInterruptedSale";
import { usePOSPaymentsReadyNavigation, usePOSWelcomeNavigation } from "./useOneTimeScreens";
import { usePrefetchSale } from "./usePrefetchSale";

/** The first screen of the point of sale: one button that takes money. */
export const POSHome = () => (
	<SetUpProvider>
		<POSHomeAppBar />
		<POSHomeContent />
	</SetUpProvider>
);

function POSHomeContent() {
	const styles = useStyles();
	const scrollProps = useReportScrolled();
	const tabsHeight = useBottomTabsTotalHeight();
	const { state: progress, refetch } = useSetupProgressState();
	useFocusEffect(
		useCallback(() => {
			trackPosEvent(PosEvent.ViewedHome);
			refetch();
		}, [refetch]),
	);
	usePrefetchSale();
	useCancelInterruptedSale();
	usePOSPaymentsReadyNavigation(progress);
	usePOSWelcomeNavigation();
	// Until the state is loaded, a seller who is set up must not get the demo.
	const isDemo = progress.isLoaded && progress.stripe !== StripeSetupState.COMPLETE;
	const openSetup = (screen: string) => open(POS_PAYMENTS_SET_UP_STACK_ROUTE, { screen });
	return (
		<ScrollView
			{...scrollProps}
			testID="pos-home-view"
			contentContainerStyle={{ paddingBottom: tabsHeight }}
		>
			<View testID="pos-home-greeting-container" style={styles.greeting}>
				<Greeting />
			</View>
			<View style={styles.tile}>
				<CollectPaymentButton
					isDemo={isDemo}
					disabled={progress.isLoaded && progress.isUnavailable}
				/>
			</View>
			<SetupProgressBanner
				state={progress}
				onStartStripeSetup={() => openSetup(BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE)}
				onStartPlaidSetup={() => openSetup(BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE)}
			/>
		</ScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	greeting: { backgroundColor: tokens["color-surface"] },
	tile: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-small"] },
}));

import { StackActions, useNavigation } from "@react-navigation/native";
import { FullCarousel, FullCarouselProvider } from "@/components/FullCarousel";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useLeaveWizard, useMobileSignupGoalsExperiment } from "@/features/SetupWizard";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { TOP_PRIORITY_ROUTE } from "@/navigation/routes";
import { useSetupWizardDispatch } from "@/providers/SetupWizard";
import { CutAdminWorkSlide, ManageBusinessSlide, WelcomeSlide, WinWorkSlide } from "./slides";

const slides = [
	<WelcomeSlide key="welcome" />,
	<ManageBusinessSlide key="manage business" />,
	<CutAdminWorkSlide key="cut admin work" />,
	<WinWorkSlide key="win work" />,
];

const ignoreBackButton = () => undefined;

/** Greets the new owner, and shows in four slides what the app is good for. */
export function BenefitsFlow() {
	const navigation = useNavigation();
	const dispatch = useSetupWizardDispatch();
	const leaveWizard = useLeaveWizard();
	const { inMobileSignupGoalsExperiment } = useMobileSignupGoalsExperiment();
	useHardwareBackButton(ignoreBackButton);
	const leaveSlides = () => {
		dispatch({ type: "BENEFITS_FLOW_SEEN" });
		if (inMobileSignupGoalsExperiment)
			navigation.dispatch(StackActions.replace(TOP_PRIORITY_ROUTE));
		else leaveWizard();
	};
	return (
		<>
			<NavigationHeader withoutBackButton showBriskoAiIcon={false} />
			<FullCarouselProvider>
				<FullCarousel slides={slides} progressIndicator="bar" onSlidesEnd={leaveSlides} />
			</FullCarouselProvider>
		</>
	);
}

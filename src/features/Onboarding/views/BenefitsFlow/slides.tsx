/*
 * Builds the four slides that present the app to a new user. Each slide formats its texts, takes
 * its own tracking function from useTrackingEvents and gives FullCarouselSlide a SlidePicture,
 * which draws the picture and reports the view. The slides hold no state and don't handle the
 * button themselves: they supply its label only, so moving on is up to the carousel around them.
 */
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { FullCarouselSlide } from "@/components/FullCarousel";
import { setupWizardMessages, useMobileSignupGoalsExperiment } from "@/features/SetupWizard";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { Text } from "@/tessaline";
import { parseName } from "@/utils/parseName";
import { MovingPicture, type PicturePart } from "../../components/MovingPicture";
import { useLineBreaks } from "../../hooks/useLineBreaks";
import { useTrackingEvents } from "../../hooks/useTrackingEvents";
import { messages } from "./messages";
import {
	cutAdminWorkPicture,
	manageBusinessPicture,
	welcomePicture,
	winWorkPicture,
} from "./pictures";

/** A slide's picture; it reports once that it was seen. */
function SlidePicture({ parts, onView }: { parts: readonly PicturePart[]; onView: () => void }) {
	// Seen means mounted: the effect runs after the first render and again whenever onView is a
	// different function. Callers must therefore pass a function that keeps its identity between
	// renders; an inline arrow function would report the view again on each render.
	useEffect(() => onView(), [onView]);
	return <MovingPicture parts={parts} />;
}

export function WelcomeSlide() {
	const { formatMessage } = useIntl();
	const breakLines = useLineBreaks();
	const { user } = useUserContext();
	// The user's name is a single string, so the first name for the greeting has to be taken out
	// of it.
	const { firstName } = parseName(user.name);
	// Renamed because the account's name is the company's, which is easily confused with the
	// user's name just above.
	const { name: companyName } = useAccountContext().account;
	const { trackViewedWelcomeSlide } = useTrackingEvents();
	return (
		<FullCarouselSlide
			content={<SlidePicture parts={welcomePicture} onView={trackViewedWelcomeSlide} />}
			headline={formatMessage(messages.welcomeTitle, { firstName })}
			// Not translated.
			description={
				<Text align="center">
					{breakLines("Here's how Brisko can help you take\n")}
					<Text emphasis="strong">{companyName}</Text>
					{" to the next level."}
				</Text>
			}
			confirmButtonText={formatMessage(messages.nextButton)}
		/>
	);
}

export function ManageBusinessSlide() {
	const { formatMessage } = useIntl();
	const breakLines = useLineBreaks();
	const { trackViewedManageBusinessSlide } = useTrackingEvents();
	// The headline and the description both contain line breaks, but only the description goes
	// through breakLines.
	return (
		<FullCarouselSlide
			content={
				<SlidePicture parts={manageBusinessPicture} onView={trackViewedManageBusinessSlide} />
			}
			headline={formatMessage(messages.manageYourBusinessTitle)}
			description={breakLines(formatMessage(messages.manageYourBusinessDescription))}
			confirmButtonText={formatMessage(messages.nextButton)}
		/>
	);
}

export function CutAdminWorkSlide() {
	const { formatMessage } = useIntl();
	const breakLines = useLineBreaks();
	const { trackViewedCutAdminWorkSlide } = useTrackingEvents();
	return (
		<FullCarouselSlide
			content={<SlidePicture parts={cutAdminWorkPicture} onView={trackViewedCutAdminWorkSlide} />}
			headline={formatMessage(messages.cutAdminWorkTitle)}
			description={breakLines(formatMessage(messages.cutAdminWorkDescription))}
			confirmButtonText={formatMessage(messages.nextButton)}
		/>
	);
}

export function WinWorkSlide() {
	const { formatMessage } = useIntl();
	const breakLines = useLineBreaks();
	// The flag changes nothing but the button's label: inside the experiment it comes from the
	// setup wizard's messages, otherwise it is the text that ends the flow, "Get started". This
	// slide is the only one with a finishing label, so it has to stay the last.
	const { inMobileSignupGoalsExperiment } = useMobileSignupGoalsExperiment();
	const { trackViewedWinWorkSlide } = useTrackingEvents();
	return (
		<FullCarouselSlide
			content={<SlidePicture parts={winWorkPicture} onView={trackViewedWinWorkSlide} />}
			headline={formatMessage(messages.winWorkTitle)}
			description={breakLines(formatMessage(messages.winWorkDescription))}
			confirmButtonText={formatMessage(
				// In this experiment another question follows.
				inMobileSignupGoalsExperiment ? setupWizardMessages.nextButtonLabel : messages.finishButton,
			)}
		/>
	);
}

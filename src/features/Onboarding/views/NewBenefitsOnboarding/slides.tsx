/*
 * Joins the texts, pictures and analytics names of the benefit slides to their common layout. Each
 * exported slide only chooses its constants. `BenefitSlide` formats the texts, records the view
 * and hands the picture to `BaseSlide` as a function, because the size is known only there, once
 * the panel has been measured.
 */
import { type ComponentType, useEffect } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { requestNotificationPermission } from "@/utils/permissions";
import { useSubscribeToNotifications } from "../../hooks/useSubscribeToNotifications";
import {
	AUTO_COMMS_INTERACTION,
	CORE_VALUES_INTERACTION,
	JOB_DETAILS_INTERACTION,
	NOTIFICATIONS_INTERACTION,
	QUOTING_INTERACTION,
} from "./analytics";
import { BaseSlide } from "./BaseSlide";
import { messages } from "./messages";
import {
	AutoCommsQuotingSvg,
	CoreValueSvg,
	JobDetailsSvg,
	NotificationSvg,
	QuotingSvg,
} from "./pictures";
import { useNewBenefitsTracking } from "./useNewBenefitsTracking";

interface SlideProps {
	/** The opening screen, for analytics. Without it, the slide's view isn't recorded. */
	source?: string;
}

interface BenefitSlideProps extends SlideProps {
	/** What the analytics call the view of this slide. */
	interaction: string;
	title: MessageDescriptor;
	details: MessageDescriptor;
	buttonText?: MessageDescriptor;
	Illustration: ComponentType<{ size: number }>;
	/** Awaited before the next slide. */
	onPress?: () => Promise<void>;
}

function BenefitSlide({
	source,
	interaction,
	title,
	details,
	buttonText = messages.continue,
	Illustration,
	onPress,
}: BenefitSlideProps) {
	const { formatMessage } = useIntl();
	// Called even without a source, since hooks must run on every render. The effect below decides
	// whether anything is recorded.
	const { trackExperiment } = useNewBenefitsTracking(source, interaction);
	// Records once on mount, and again if the source or `trackExperiment` changes. The function
	// therefore has to stay the same between renders, or a mere re-render would count as another
	// view.
	useEffect(() => {
		if (source) trackExperiment();
	}, [source, trackExperiment]);
	return (
		<BaseSlide
			title={formatMessage(title)}
			details={formatMessage(details)}
			buttonText={formatMessage(buttonText)}
			onPress={onPress}
		>
			{(size) => <Illustration size={size} />}
		</BaseSlide>
	);
}

/**
 * Has its own button text. The other slides leave it out and get `messages.continue`.
 */
export const CoreValuesSlide = ({ source }: SlideProps) => (
	<BenefitSlide
		source={source}
		interaction={CORE_VALUES_INTERACTION}
		title={messages.coreValuesTitle}
		details={messages.coreValuesDetails}
		buttonText={messages.showMeHow}
		Illustration={CoreValueSvg}
	/>
);

export const QuotingSlide = ({ source }: SlideProps) => (
	<BenefitSlide
		source={source}
		interaction={QUOTING_INTERACTION}
		title={messages.quotingTitle}
		details={messages.quotingDetails}
		Illustration={QuotingSvg}
	/>
);

export const AutoCommsQuotingSlide = ({ source }: SlideProps) => (
	<BenefitSlide
		source={source}
		interaction={AUTO_COMMS_INTERACTION}
		title={messages.autoCommsQuotingTitle}
		details={messages.autoCommsQuotingDetails}
		Illustration={AutoCommsQuotingSvg}
	/>
);

export const JobDetailsSlide = ({ source }: SlideProps) => (
	<BenefitSlide
		source={source}
		interaction={JOB_DETAILS_INTERACTION}
		title={messages.jobDetailsSlideTitle}
		details={messages.jobDetailsSlideDetails}
		Illustration={JobDetailsSvg}
	/>
);

/** Its button also requests the permission for notifications. The onboarding continues whether or not it is granted. */
export function NotificationsSlide({ source }: SlideProps) {
	// Hooks can't be called inside the press handler, so the function is fetched here and used
	// there.
	const subscribeToNotifications = useSubscribeToNotifications();
	// A refusal is an ordinary result and lets this promise resolve. Only an error, such as a
	// rejected request, makes it fail, and then the slide stays.
	const askForNotifications = async () => {
		const permission = await requestNotificationPermission();
		// The result isn't awaited, so moving on waits for the owner's answer but not for the
		// subscription.
		if (permission === "granted") subscribeToNotifications();
	};
	return (
		<BenefitSlide
			source={source}
			interaction={NOTIFICATIONS_INTERACTION}
			title={messages.notificationsTitle}
			details={messages.notificationsDetails}
			Illustration={NotificationSvg}
			onPress={askForNotifications}
		/>
	);
}

import { type ComponentType, useContext, useEffect } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { Platform } from "react-native";
import { SessionContext } from "@/providers/Session";
import { recordError } from "@/utils/logging";
import { PushNotification } from "@/utils/notifications";
import { requestNotificationPermission } from "@/utils/permissions";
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

interface Benefit {
	interaction: string;
	title: MessageDescriptor;
	details: MessageDescriptor;
	button?: MessageDescriptor;
	Illustration: ComponentType<{ side: number }>;
	useAction?: () => () => unknown;
}

const useNoAction = () => undefined;

const createSlide = ({
	interaction,
	title,
	details,
	button = messages.continue,
	Illustration,
	useAction,
}: Benefit) => {
	const useOwnAction = useAction ?? useNoAction;
	return function Slide({ source }: SlideProps) {
		const { formatMessage } = useIntl();
		const { trackExperiment } = useNewBenefitsTracking(source, interaction);
		useEffect(() => {
			if (source) trackExperiment();
		}, [source, trackExperiment]);
		return (
			<BaseSlide
				title={formatMessage(title)}
				details={formatMessage(details)}
				buttonText={formatMessage(button)}
				onPress={useOwnAction()}
			>
				{(side) => <Illustration side={side} />}
			</BaseSlide>
		);
	};
};

export const CoreValuesSlide = createSlide({
	interaction: CORE_VALUES_INTERACTION,
	title: messages.coreValuesTitle,
	details: messages.coreValuesDetails,
	button: messages.showMeHow,
	Illustration: CoreValueSvg,
});

export const QuotingSlide = createSlide({
	interaction: QUOTING_INTERACTION,
	title: messages.quotingTitle,
	details: messages.quotingDetails,
	Illustration: QuotingSvg,
});

export const AutoCommsQuotingSlide = createSlide({
	interaction: AUTO_COMMS_INTERACTION,
	title: messages.autoCommsQuotingTitle,
	details: messages.autoCommsQuotingDetails,
	Illustration: AutoCommsQuotingSvg,
});

export const JobDetailsSlide = createSlide({
	interaction: JOB_DETAILS_INTERACTION,
	title: messages.jobDetailsSlideTitle,
	details: messages.jobDetailsSlideDetails,
	Illustration: JobDetailsSvg,
});

/** Requests permission for notifications. The onboarding continues after either answer. */
function useAskForNotifications() {
	const { session } = useContext(SessionContext);
	return async () => {
		const answer = await requestNotificationPermission();
		if (answer === "granted" && Platform.OS === "ios" && session)
			PushNotification.subscribeSessionUserForNotifications(session).catch(recordError);
	};
}

export const NotificationsSlide = createSlide({
	interaction: NOTIFICATIONS_INTERACTION,
	title: messages.notificationsTitle,
	details: messages.notificationsDetails,
	Illustration: NotificationSvg,
	useAction: useAskForNotifications,
});

import { type RefObject, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Picture } from "@/components/Picture";
import { LocationTimersMode } from "@/graphql/enums";
import { useLocationTimersMode } from "@/hooks/useLocationTimersMode";
import { MORE_TAB_ROUTE, open, PREFERENCE_SETTING_ROUTE } from "@/navigation/routes";
import {
	Button,
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { CTA_CLICKED, recordEvent, VIEWED_PAGE } from "@/utils/analytics";
import { APP_HELP_CENTRE_LOCATION_TIMERS } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { LocationTimerOnboardingSVG, ManualLocationTimerOnboardingSVG } from "./drawings";
import { messages } from "./messages";
import { areLocationTimersNowDisabled, rememberOffer, turnLocationTimersOff } from "./seen";

const record = (event: string, name: string) =>
	recordEvent({ name: event, customAttributes: { name }, sendToAmplitude: true });

interface Props {
	featureOverlayRef: RefObject<ContentOverlayHandle | null>;
	/** Whether the account has location timers. */
	isOffered: boolean;
}

/** Offers timers that start by the phone's location, or says that they are no longer available. */
export function LocationTimersOverlay({ featureOverlayRef, isOffered }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const isReminder = useLocationTimersMode() === LocationTimersMode.REMINDER;
	// Kept in state, since the text must not change once it is recorded as seen.
	const [isTurnedOff, setIsTurnedOff] = useState(() => areLocationTimersNowDisabled(isOffered));
	const [title, description] = isTurnedOff
		? [messages.overlayTitleDisabled, messages.overlayDescriptionDisabled]
		: isReminder
			? [messages.overlayTitleReminderMode, messages.overlayDescriptionReminderMode]
			: [messages.overlayTitle, messages.overlayDescription];

	function noteOpened() {
		const isNowTurnedOff = areLocationTimersNowDisabled(isOffered);
		setIsTurnedOff(isNowTurnedOff);
		if (isNowTurnedOff) return turnLocationTimersOff();
		record(VIEWED_PAGE, "location_timer_onboarding_page");
		rememberOffer();
	}
	function tryThem() {
		featureOverlayRef.current?.close();
		if (isTurnedOff) return;
		record(CTA_CLICKED, "try_location_timer");
		open(MORE_TAB_ROUTE, { screen: PREFERENCE_SETTING_ROUTE });
	}
	return (
		<ContentOverlay
			ref={featureOverlayRef}
			title={formatMessage(title)}
			adjustToContentHeight
			onOpen={noteOpened}
		>
			<View style={styles.content}>
				<Text align="center">{formatMessage(description)}</Text>
				{isTurnedOff ? null : (
					<View style={styles.picture}>
						<Picture
							shapes={isReminder ? ManualLocationTimerOnboardingSVG : LocationTimerOnboardingSVG}
							grid={[200, 160]}
							width={200}
							height={160}
						/>
					</View>
				)}
				<Button
					label={formatMessage(
						isTurnedOff ? messages.buttonGotIt : messages.buttonToTimerPreferences,
					)}
					onPress={tryThem}
				/>
				{isTurnedOff ? null : (
					<Button
						type="tertiary"
						variation="cancel"
						label={formatMessage(messages.buttonToHelpCenter)}
						onPress={() => {
							record(CTA_CLICKED, "location_timer_help_center");
							void openExternalUrl({ url: APP_HELP_CENTRE_LOCATION_TIMERS });
						}}
					/>
				)}
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { padding: tokens["space-base"], gap: tokens["space-base"] },
	picture: { alignItems: "center" },
}));
